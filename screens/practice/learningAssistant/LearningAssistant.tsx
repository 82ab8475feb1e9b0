import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { JumpCard } from '../../../components/buttons';
import { DefContents } from '../../../components/defaultPages';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, size } from '../../../components/theme';
import { back, navigate, replace, useParams } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import type { HelperVideo } from '../../../models/app/records';

function watch({ title, video_url, detail }: HelperVideo) {
  dispatch({ type: 'courseList/updateState', payload: { currentObj: { url: video_url, title } } });
  dispatch(
    navigate('Player', {
      pageType: 'learningAssistance',
      videoPath: video_url,
      videoName: title,
      videoDetail: detail,
    }),
  );
}

/** The current major's videos on how to practise. */
export function LearningAssistant() {
  const params = useParams<'LearningAssistanceDom'>();
  const [videos] = useState(() => getState().tiku.learningHelperData ?? []);
  const leave = () => {
    if (params.pageType === '学前必读') {
      const { majorId, uid } = params;
      return dispatch(replace('PreschoolGuidanceDom', { majorId, uid }));
    }
    void dispatch({ type: 'tiku/getHelperModelData' });
    dispatch(back());
  };
  return (
    <>
      <StackHeader centred onBack={leave} title="学习助手" />
      <ScrollView contentContainerStyle={styles.page}>
        {videos.length === 0 && <DefContents msg="暂无课程" type="live" />}
        {videos.map((video) => (
          <JumpCard
            btnText="立即观看"
            desc={video.desc}
            key={video.id}
            onClickBtn={() => watch(video)}
            title={video.title}
          />
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: size(16), gap: size(12), backgroundColor: colors.page, flexGrow: 1 },
});
