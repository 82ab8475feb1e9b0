import { fireEvent, render, screen } from '@testing-library/react-native';
import { startAnew } from '../../models/testStore';
import { DefContents } from '../defaultPages';
import { TestPage } from '../testPage';
import { FailedPage } from './FailedPage';

const picture = () => JSON.stringify(screen.toJSON()).match(/error\/[\w-]+\.png/)?.[0];

test('where a page could not be loaded stands another picture than where nothing is; a block has none', async () => {
  startAnew();
  await render(
    <TestPage>
      <FailedPage onRetry={() => {}} />
    </TestPage>,
  );
  const give = (height: number) =>
    fireEvent(screen.root as NonNullable<typeof screen.root>, 'layout', { nativeEvent: { layout: { height } } });
  await give(120);
  expect(picture()).toBeUndefined();
  await give(1000);
  const failed = picture();
  expect(failed).toBeDefined();
  await screen.rerender(<DefContents msg="暂无优惠券！" />);
  expect(picture()).toBeDefined();
  expect(picture()).not.toBe(failed);
});
