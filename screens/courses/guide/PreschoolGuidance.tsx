import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GradientButton } from '../../../components/buttons';
import { Loading } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { PressArea, reach } from '../../../components/PressArea';
import { HeaderBar } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { navigate, replace, useParams } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { InlineVideo } from '../../../player/InlineVideo';
import { getPreschoolGuide } from '../../../services/courses';

/** 学前必读: what a new student sees of the school, in a video and a text. No page leads here. */
export function PreschoolGuidance() {
  const { majorId, uid } = useParams<'PreschoolGuidanceDom'>();
  const { bottom } = useSafeAreaInsets();
  const [isFull, setFull] = useState(false);
  const { state, data: guide } = useLoaded(getPreschoolGuide);

  const isMissing = !guide && state !== 'loading';
  useEffect(() => {
    // Nothing is here to come back to.
    if (isMissing) dispatch(replace('PreschoolGuidanceSinglePage', { typePage: 0, majorId, uid }));
  }, [isMissing, majorId, uid]);
  if (!guide) return <Loading msg="正在加载，请耐心等待..." />;

  const goSinglePage = (typePage: 0 | 1) =>
    dispatch(navigate('PreschoolGuidanceSinglePage', { typePage, majorId, uid }));
  return (
    <View style={styles.page}>
      {!isFull && (
        <HeaderBar>
          <View style={styles.space} />
          <PressArea onPress={() => goSinglePage(0)} style={styles.skip}>
            <Label style={styles.skipText}>跳过</Label>
          </PressArea>
        </HeaderBar>
      )}
      <ScrollView contentContainerStyle={!isFull && styles.content} scrollEnabled={!isFull}>
        {!isFull && <Label style={styles.title}>{guide.title}</Label>}
        {!!guide.video_url && <InlineVideo onFullScreen={setFull} style={styles.video} url={guide.video_url} />}
        {!isFull && (
          <>
            <PressArea
              accessibilityRole="link"
              hitSlop={reach(size(20))}
              onPress={() => dispatch(navigate('LearningAssistanceDom', { pageType: '学前必读' }))}
              style={styles.more}
            >
              <Label style={styles.moreText}>点击查看更多视频</Label>
            </PressArea>
            <Label style={styles.text}>{`\u2003\u2003${guide.desc}`}</Label>
          </>
        )}
      </ScrollView>
      {!isFull && (
        <View style={[styles.foot, { paddingBottom: bottom }]}>
          <GradientButton
            btnText="立即学习"
            customBtnStyle={styles.button}
            customTextStyle={styles.buttonText}
            onClickBtn={() => goSinglePage(1)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.card },
  space: { flex: 1 },
  skip: { height: '100%', paddingHorizontal: size(16), justifyContent: 'center' },
  skipText: { fontSize: font(14), color: colors.textFaint },
  content: { padding: size(16), paddingTop: size(8) },
  title: { fontSize: font(22), fontWeight: 'bold', color: colors.text },
  video: { height: size(260), marginTop: size(35), borderRadius: size(8) },
  more: { alignSelf: 'flex-end', marginVertical: size(14) },
  moreText: { fontSize: font(14), color: colors.brand },
  text: { fontSize: font(14), lineHeight: size(24), color: colors.text },
  foot: { alignItems: 'center', backgroundColor: colors.card },
  button: { width: size(311), height: size(42), marginVertical: size(6.5), borderRadius: size(21) },
  buttonText: { fontSize: font(16) },
});
