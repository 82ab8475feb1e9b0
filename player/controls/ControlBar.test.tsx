import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { ControlBar, type ControlBarProps } from './ControlBar';
import { playerTheme } from './theme';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ left: 0, right: 0 }) }));
interface SliderShown {
  step: number;
  disabled: boolean;
  onSlidingStart: () => void;
  onValueChange: (value: number) => void;
  onSlidingComplete: (value: number) => void;
}
const mockSlider = jest.fn((_slider: SliderShown) => null);
jest.mock('../../components/Slider', () => ({ Slider: (slider: SliderShown) => mockSlider(slider) }));

const bar: ControlBarProps = {
  currentTime: 59.9,
  duration: 3600,
  progress: 0.1,
  theme: playerTheme,
  paused: false,
  fullscreen: false,
  togglePlay() {},
  toggleFS() {},
  onSeek() {},
  onSeekRelease() {},
};
const names = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);

test('speeds and episodes are offered in full screen alone, and there only where the video has them', async () => {
  const { rerender } = await render(<ControlBar {...bar} currentRate="1.5x" isShowPlayList />);
  expect(names()).toEqual(['暂停', '全屏']);
  screen.getByText('00:59');
  screen.getByText('01:00:00');
  await rerender(<ControlBar {...bar} fullscreen inlineOnly paused />);
  expect(names()).toEqual(['播放']);
  await rerender(<ControlBar {...bar} currentRate="1.5x" fullscreen isRecord="01:15" isShowPlayList />);
  expect(names()).toEqual(['暂停', '下一集', '倍速 1.5x', '选集', '退出全屏']);
  screen.getByText('上次观看到01:15,已为您自动续播');
  expect(AccessibilityInfo.announceForAccessibilityWithOptions).toHaveBeenCalledTimes(1);
});

test('a finger finds every second of a long lesson', async () => {
  const { rerender } = await render(<ControlBar {...bar} duration={7200} />);
  expect(mockSlider.mock.lastCall?.[0].step).toBeCloseTo(1 / 7200, 8);
  // A clip of ten seconds still slides.
  await rerender(<ControlBar {...bar} duration={10} />);
  expect(mockSlider.mock.lastCall?.[0].step).toBeLessThan(1 / 100);
  expect(mockSlider.mock.lastCall?.[0].disabled).toBe(false);
  // While the video is on its way, a thumb that moved would lie.
  await rerender(<ControlBar {...bar} duration={0} />);
  expect(mockSlider.mock.lastCall?.[0].disabled).toBe(true);
});

test('a finger seeks once it is lifted, a step of a screen reader at once', async () => {
  const [onSeek, onSeekRelease] = [jest.fn(), jest.fn()];
  await render(<ControlBar {...bar} onSeek={onSeek} onSeekRelease={onSeekRelease} />);
  const slider = () => mockSlider.mock.lastCall?.[0];
  // The phone tells of both before the client draws again.
  await act(async () => {
    slider()?.onSlidingStart();
    slider()?.onValueChange(0.3);
  });
  expect([onSeek.mock.calls, onSeekRelease.mock.calls]).toEqual([[[0.3]], []]);
  await act(async () => slider()?.onSlidingComplete(0.4));
  await act(async () => slider()?.onValueChange(0.5));
  expect([onSeek.mock.calls, onSeekRelease.mock.calls]).toEqual([[[0.3]], [[0.4], [0.5]]]);
});
