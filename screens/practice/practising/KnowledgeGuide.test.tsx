import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { local } from '../../../core/storage';
import { pictureSize } from '../../../platform/pictureSize';
import { KnowledgeGuide } from './KnowledgeGuide';

jest.mock('../../../platform/pictureSize', () => ({ pictureSize: jest.fn() }));

const settle = () => act(async () => void (await local.get('settled')));

test('the guide comes with its picture, and only then can count as seen', async () => {
  let arrive = (_: { width: number; height: number }) => {};
  jest.mocked(pictureSize).mockReturnValue(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  await render(<KnowledgeGuide />);
  await settle();
  expect(screen.queryByText('我知道了')).toBeNull();
  await act(async () => arrive({ width: 750, height: 1624 }));
  await fireEvent.press(screen.getByText('我知道了'));
  expect(await local.get('isKnowledgeGuideImg')).toBeTruthy();

  await screen.unmount();
  await render(<KnowledgeGuide />);
  await settle();
  expect(screen.queryByText('我知道了')).toBeNull();
  expect(pictureSize).toHaveBeenCalledTimes(1);
});
