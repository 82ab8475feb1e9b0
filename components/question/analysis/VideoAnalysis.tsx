import { Image, StyleSheet } from 'react-native';
import { picture } from '../../../core/settings';
import { dispatch } from '../../../core/store';
import { playVideo } from '../../../models/courseList/playVideo';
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
  dispatch({ type: 'courseList/updateState', payload: { chapterTestList: set, chapterTestUniqueId: unique_id } });
  playVideo({ url, title: '视频解析' }, { pageType: 'testVideoAnalysis' });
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
