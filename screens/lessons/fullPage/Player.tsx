import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DefPlayerError } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { filterDom } from '../../../components/richText/filters';
import { font, size } from '../../../components/theme';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { back, useParams } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { InlineVideo } from '../../../player/InlineVideo';
import type { VideoHandle } from '../../../player/videoProps';
import { Catalogue } from './Catalogue';
import type { PlayerParams } from './params';
import { useAnalyses } from './useAnalyses';
import { useClip } from './useClip';
import { useDataWarning } from './useDataWarning';

function trackAudition(params: PlayerParams, duration: number) {
  if (params.pageType !== 'audition') return;
  rnSensorsAnalytics('GoodAudition', {
    goods_name: params.goodsName,
    goods_id: params.goodsId,
    lesson_id: params.lessonId,
    lesson_name: params.lessonName,
    subject_id: params.subId,
    subject_name: params.subName,
    duration,
  });
}

/** One video that fills a page, with what belongs to it below. */
export function Player() {
  const params = useParams<'Player'>();
  const { pageType, videoType } = params;
  const { top, bottom } = useSafeAreaInsets();
  const { url, title } = useSelector((state) => state.courseList.currentObj);
  const video = useRef<VideoHandle>(null);
  const position = useRef(0);
  const [isFull, setFull] = useState(false);
  const [failed, setFailed] = useState<string>();

  const isAnalysis = pageType === 'testVideoAnalysis';
  const analyses = useAnalyses(isAnalysis);
  const clip = useClip(params, video);
  const { isFree, warning } = useDataWarning(videoType === 'locaVideo' || pageType === 'oaDownFileList');
  const address = analyses.current?.video_analysis_url || url;
  const hasFailed = !address || failed === address;

  const leave = useEffectEvent(() => {
    if (hasFailed) return;
    trackAudition(params, position.current);
    const chapterTestUniqueId = analyses.current?.unique_id ?? null;
    dispatch({
      type: 'courseList/updateState',
      payload: { chapterTestList: null, chapterTestUniqueId },
    });
  });
  useEffect(() => () => leave(), []);

  const detail = params.pageType === 'learningAssistance' && params.videoDetail;
  return (
    <View style={[styles.page, !isFull && { paddingTop: top, paddingBottom: bottom }]}>
      {hasFailed ? (
        <DefPlayerError onBack={() => dispatch(back())} />
      ) : (
        <View>
          <InlineVideo
            autoPlay={isAnalysis || isFree}
            hasTools
            // Questions on one case share their video.
            id={analyses.current?.key}
            isCovered={clip.isOver || analyses.countdown > 0}
            onback={() => dispatch(back())}
            onEnd={() => {
              clip.end();
              analyses.end(isFull);
            }}
            onError={() => {
              setFailed(address);
              setFull(false);
            }}
            onFullScreen={setFull}
            onLoad={clip.start}
            onProgress={(time) => {
              position.current = time;
              clip.watch(time);
            }}
            ref={video}
            style={styles.video}
            title={title}
            url={address}
          />
          {clip.isOver && (
            <PressArea onPress={clip.replay} style={[styles.cover, styles.replay]}>
              <Label style={styles.coverText}>重新播放</Label>
            </PressArea>
          )}
          {analyses.countdown > 0 && (
            <View style={[styles.cover, styles.countdown]}>
              <Label style={styles.coverText}>{analyses.countdown}秒后跳转到下一题</Label>
            </View>
          )}
        </View>
      )}
      {!isFull && analyses.current && (
        <Catalogue
          all={analyses.all}
          current={analyses.current}
          isContinuous={analyses.isContinuous}
          onContinuous={analyses.setContinuous}
          onShow={(question) => {
            setFailed(undefined);
            analyses.show(question);
          }}
        />
      )}
      {!isFull && !!detail && (
        <ScrollView contentContainerStyle={styles.detail}>{filterDom(detail, font(14), '#000000')}</ScrollView>
      )}
      {warning}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  video: { height: size(238) },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  // The way back above it stays free.
  replay: { top: 35, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  countdown: { backgroundColor: '#333333' },
  coverText: { fontSize: font(14), color: '#FFFFFF' },
  detail: { padding: size(16), paddingTop: size(20), paddingBottom: size(30) },
});
