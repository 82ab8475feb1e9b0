import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, size } from '../../../components/theme';
import { useBackButton } from '../../../core/navigation';
import { InlineVideo } from '../../../player/InlineVideo';
import type { VideoHandle, VideoProps } from '../../../player/videoProps';
import { type LessonTab, LessonTabs, openTab, type TabLook } from './LessonTabs';
import type { VideoData } from './params';

interface LessonPageProps {
  videoData: VideoData;
  video?: Pick<VideoProps, 'startTime' | 'isCovered' | 'onProgress' | 'onEnd'> & { ref?: Ref<VideoHandle> };
  /** In their order; what isn't there is left out. */
  tabs: readonly LessonTab[];
  look?: TabLook;
  /** Below all tabs but those that have a button of their own there. */
  foot?: ReactNode;
  onBack: () => void;
  /** Windows over the page. */
  children?: ReactNode;
}

/** A video, what belongs to it in tabs, and a bar at the foot. In full screen the video is alone. */
export function LessonPage({ videoData, video, tabs, look, foot, onBack, children }: LessonPageProps) {
  const { bottom } = useSafeAreaInsets();
  const [isFull, setFull] = useState(false);
  const [choice, choose] = useState<string>();
  const there = tabs.filter(({ isThere }) => isThere);
  const open = openTab(there, choice);
  // Whoever reads the handout goes on reading when the details come after all.
  if (!choice && open?.name === '讲义') choose(open.name);
  useBackButton(() => {
    // The video only leaves full screen.
    if (isFull) return false;
    onBack();
  });
  return (
    <View style={[styles.page, !isFull && { paddingBottom: bottom }]}>
      {!isFull && <StackHeader backColor="#777777" centred onBack={onBack} title={videoData.title} />}
      <InlineVideo
        {...video}
        autoPlay
        hasTools
        onFullScreen={setFull}
        style={styles.video}
        title={videoData.title}
        url={videoData.url}
      />
      <View style={[styles.below, isFull && styles.hidden]}>
        {there.length > 0 && <LessonTabs look={look} onChoose={choose} open={open} tabs={there} />}
        {open?.body}
      </View>
      {!isFull && !open?.hasOwnFoot && foot}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  video: { width: '100%', height: size(260) },
  below: { flex: 1 },
  hidden: { display: 'none' },
});
