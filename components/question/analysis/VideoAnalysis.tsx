import { Image, StyleSheet } from 'react-native';
import { navigate } from '../../../core/navigation';
import { picture } from '../../../core/settings';
import { dispatch } from '../../../core/store';
import { IconFont } from '../../IconFont';
import { PressArea } from '../../PressArea';
import { size } from '../../theme';
import type { Question, QuestionSet } from '../rules';
import type { QuestionViewProps } from '../viewProps';
import { HeadedCard } from './HeadedCard';

interface VideoAnalysisProps extends Pick<QuestionViewProps, 'question' | 'setup'> {
  set: Partial<QuestionSet>;
}

/** The player goes on through the other video analyses of the set. */
function play(url: string, { unique_id }: Question, set: Partial<QuestionSet>) {
  const title = '视频解析';
  const played = { currentObj: { url, title }, chapterTestList: set, chapterTestUniqueId: unique_id };
  dispatch({ type: 'courseList/updateState', payload: played });
  dispatch(navigate('Player', { pageType: 'testVideoAnalysis', videoPath: url, videoName: title }));
}

export function VideoAnalysis({ question, setup, set }: VideoAnalysisProps) {
  const url = question.video_analysis_url;
  if (!url) return null;
  return (
    <HeadedCard setup={setup} title="视频解析：">
      <PressArea accessibilityLabel="播放视频解析" onPress={() => play(url, question, set)} style={styles.cover}>
        <Image source={{ uri: picture('/rn/app/tiku/videoCover.png') }} style={styles.picture} />
        <IconFont color="#FFFFFF" name="san-bofanganniu" size={46} />
      </PressArea>
    </HeadedCard>
  );
}

const styles = StyleSheet.create({
  cover: { alignSelf: 'center', width: size(320), height: size(160), alignItems: 'center', justifyContent: 'center' },
  // The colour stands in for a picture that does not load.
  picture: { ...StyleSheet.absoluteFill, borderRadius: size(8), backgroundColor: '#E0E7EC' },
});
