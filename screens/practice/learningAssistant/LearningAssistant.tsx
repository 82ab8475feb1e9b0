import { ScrollView, StyleSheet } from 'react-native';
import { JumpCard } from '../../../components/buttons';
import { DefContents, Loading } from '../../../components/defaultPages';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, size } from '../../../components/theme';
import { back, useParams } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { playVideo } from '../../../models/courseList/playVideo';
import type { HelperVideo } from '../../../services/records';

const watch = ({ title, video_url: url, detail }: HelperVideo) =>
  playVideo({ url, title }, { pageType: 'learningAssistance', videoDetail: detail });

/** The current major's videos on how to practise. */
export function LearningAssistant() {
  const isForNewcomer = useParams<'LearningAssistanceDom'>().pageType === '学前必读';
  const videos = useLoaded(async () => {
    // The question bank has loaded them.
    if (!isForNewcomer) return { ret: 200, data: getState().tiku.learningHelperData ?? [] };
    return dispatch({ type: 'tiku/getHelperModelData' });
  });
  const leave = () => {
    if (!isForNewcomer) void dispatch({ type: 'tiku/getHelperModelData' });
    dispatch(back());
  };
  return (
    <>
      <StackHeader centred onBack={leave} title="学习助手" />
      <ScrollView contentContainerStyle={styles.page}>
        <WhenLoaded
          empty={<DefContents msg="暂无课程" type="live" />}
          loaded={videos}
          loading={isForNewcomer && <Loading />}
        >
          {(loaded) =>
            loaded.map((video) => (
              <JumpCard
                btnText="立即观看"
                desc={video.desc}
                key={video.id}
                onClickBtn={() => watch(video)}
                title={video.title}
              />
            ))
          }
        </WhenLoaded>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: size(16), gap: size(12), backgroundColor: colors.page, flexGrow: 1 },
});
