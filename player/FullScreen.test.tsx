import { act, render } from '@testing-library/react-native';
import { TestPage } from '../components/testPage';
import { back, push } from '../core/navigation';
import { dispatch } from '../core/store';
import { startAnew } from '../models/testStore';
import { FullScreen } from './FullScreen';

const mockTurned = jest.fn();
jest.mock('../platform/orientation', () => ({
  lockLandscape: () => mockTurned('landscape'),
  lockPortrait: () => mockTurned('portrait'),
}));

test('the phone lies on its side only while the video is in front, and again when the student comes back', async () => {
  startAnew();
  dispatch(push('Detail'));
  const { unmount } = await render(<FullScreen onLeave={() => {}} />, { wrapper: TestPage });
  await act(async () => dispatch(push('UserInfo')));
  expect(mockTurned.mock.calls.flat()).toEqual(['landscape', 'portrait']);
  await act(async () => dispatch(back()));
  await unmount();
  expect(mockTurned.mock.calls.flat()).toEqual(['landscape', 'portrait', 'landscape', 'portrait']);
});
