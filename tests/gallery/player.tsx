/*
 * Draws the video controls over plain coloured boxes. `PlayerControls` holds the paused flag and
 * the progress and spreads them to the bars from shared objects, so seeking or pausing in one bar
 * shows in the others that receive the same props. Actions with nothing to act on here answer with
 * a toast.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { showToast } from '../../core/messages';
import { ControlBar } from '../../player/controls/ControlBar';
import { PlayButton } from '../../player/controls/icons';
import { Loading } from '../../player/controls/Loading';
import { SetPlayRate } from '../../player/controls/labels';
import { ProgressBar } from '../../player/controls/ProgressBar';
import { TopBar } from '../../player/controls/TopBar';
import { playerTheme } from '../../player/controls/theme';
import { OaControlBar } from '../../screens/unplaced/OaControlBar';

const say = (msg: string) => () => showToast({ msg });
const duration = 3750;

/**
 * `flex-end` keeps the controls at the lower edge. In the first picture a middle view with `flex:
 * 1` takes the spare height, which pushes the top bar up.
 */
const Picture = ({ children, height }: { children: ReactNode; height: number }) => (
  <View style={{ height, justifyContent: 'flex-end', backgroundColor: '#456789' }}>{children}</View>
);

/** The controls of a video, without one. */
function PlayerControls() {
  const [paused, pause] = useState(true);
  const [progress, seek] = useState(0.4);
  // `progress` is a share from 0 to 1, and the time is worked out from it on each render, so the
  // two cannot disagree: 0.4 × 3750 = 1500.
  const line = {
    currentTime: progress * duration,
    duration,
    progress,
    theme: playerTheme,
    onSeek: seek,
    // `say` only returns a handler, so the last `()` is needed to show the toast. A share of 0.4
    // reads 到 40%.
    onSeekRelease: (share: number) => say(`到 ${Math.round(100 * share)}%`)(),
  };
  const bar = { ...line, paused, togglePlay: () => pause(!paused), toggleFS: say('全屏') };
  const episodes = {
    isShowPlayList: true,
    onNextSet: say('下一集'),
    // Panel 0 is the playing rate; another number is the choice of episodes.
    showViewModal: (panel: number) => say(panel ? '选集' : '倍速')(),
  };
  return (
    <ScrollView contentContainerStyle={{ gap: 12, paddingVertical: 12 }}>
      <Picture height={190}>
        <TopBar more onback={say('返回')} onMorePress={say('帮助')} theme={playerTheme} title="固定资产的折旧方法" />
        <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
          <PlayButton onPress={bar.togglePlay} paused={paused} theme="#FFFFFF" />
        </View>
        <ControlBar {...bar} fullscreen={false} />
      </Picture>
      <Picture height={120}>
        <ControlBar {...bar} {...episodes} currentRate="1.5x" fullscreen isRecord="25:00" />
      </Picture>
      <Picture height={60}>
        <OaControlBar {...line} />
      </Picture>
      <Picture height={60}>
        <SetPlayRate currentRate="1.0x" />
        <Loading theme="#FFFFFF" />
        <ProgressBar progress={progress} theme={playerTheme.progress} />
      </Picture>
    </ScrollView>
  );
}

export const pages = { PlayerControls };
