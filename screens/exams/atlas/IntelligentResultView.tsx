import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { RecommendedGoods } from '../../../components/goods/RecommendedGoods';
import { Label } from '../../../components/Label';
import { Spinner } from '../../../components/loading/Spinner';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { filled } from '../../../components/question/rules';
import { colors, font, size } from '../../../components/theme';
import { navigate } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { picture } from '../../../core/settings';
import { dispatch, useSelector } from '../../../core/store';
import { getPredictScore, type Prediction } from '../../../services/atlas';
import type { GoodsItem } from '../../../services/goods';
import { Gauge } from './Gauge';
import { PredictionHeader } from './PredictionHeader';
import { needleAngle } from './prediction';

const openGoods = ({ id }: GoodsItem) =>
  routerNavigate('newGoodsDetail', { goodsId: String(id), originalPage: '商城' }, '商品详情');

/** The score that the school predicts in the current subject. */
export function IntelligentResultView() {
  const userId = useSelector((state) => state.app.user.id);
  const { subjectId } = useSelector((state) => state.app.currentMajor);
  const prediction = useLoaded(() => getPredictScore({ subId: subjectId, userId }), [subjectId]);
  return (
    <View style={styles.page}>
      <Image resizeMode="stretch" source={{ uri: picture('/rn/app/tiku/forecast/result.png') }} style={styles.head} />
      <PredictionHeader backSize={16} title="考分预测结果" />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={styles.card}>
          <WhenLoaded empty={<NoScore />} loaded={prediction} loading={<Spinner />}>
            {(data) =>
              Number(data.status) === 1 ? (
                <Score angle={needleAngle(data.predict_score, subjectId)} prediction={data} />
              ) : (
                <NoScore reason={data.notice_msg} />
              )
            }
          </WhenLoaded>
        </View>
        <View style={styles.goods}>
          <RecommendedGoods onOpen={openGoods} />
        </View>
      </ScrollView>
    </View>
  );
}

const Score = ({ prediction, angle }: { prediction: Prediction; angle: number }) => (
  <>
    <View style={styles.result}>
      <View style={styles.figures}>
        <Label style={styles.score}>
          {prediction.predict_score}
          <Label style={styles.unit}>分</Label>
        </Label>
        {!!prediction.content && <Label style={styles.pill}>{prediction.content}</Label>}
      </View>
      <Gauge angle={angle} />
    </View>
    <Rates {...prediction} />
  </>
);

function Rates({ up_rate, beat_rate }: Pick<Prediction, 'up_rate' | 'beat_rate'>) {
  const texts = [
    filled(up_rate) && `同比上次预估分数提升${up_rate}%`,
    filled(beat_rate) && `您的预估分已击败了${beat_rate}%学员`,
  ].filter((text) => text !== false);
  return (
    texts.length > 0 && (
      <View style={styles.rates}>
        {texts.map((text) => (
          <View key={text} style={styles.rate}>
            <Image source={{ uri: picture('/rn/app/tiku/forecast/promote-icon.png') }} style={styles.icon} />
            <Label style={styles.text}>{text}</Label>
          </View>
        ))}
      </View>
    )
  );
}

const NoScore = ({ reason }: { reason?: string }) => (
  <View style={styles.notice}>
    <Label style={styles.text}>{reason}</Label>
    <GradientButton btnText="去刷题" onClickBtn={() => dispatch(navigate('HomeNavigator'))} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Green also while its picture is not there: the title on it is white.
  head: { position: 'absolute', top: 0, width: size(375), height: size(230), backgroundColor: colors.brand },
  content: { paddingTop: size(120) },
  card: {
    width: size(345),
    minHeight: size(180),
    padding: size(16),
    borderRadius: size(8),
    backgroundColor: colors.card,
    alignSelf: 'center',
    justifyContent: 'center',
  },
  // The picture behind stays in its place while they are scrolled over it.
  goods: { paddingTop: size(16), paddingBottom: size(24), backgroundColor: colors.page },
  result: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  figures: { flexShrink: 1, alignItems: 'flex-start', gap: size(8) },
  score: { fontSize: font(40), fontWeight: 'bold', color: colors.text },
  unit: { fontSize: font(14), fontWeight: 'normal' },
  pill: {
    paddingHorizontal: size(10),
    paddingVertical: size(3),
    borderRadius: size(12),
    overflow: 'hidden',
    fontSize: font(12),
    color: colors.brand,
    backgroundColor: '#E4FBF5',
  },
  rates: { marginTop: size(20), padding: size(16), gap: size(12), borderRadius: size(8), backgroundColor: '#F0FCF9' },
  rate: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  icon: { width: size(16), height: size(16) },
  text: { flexShrink: 1, fontSize: font(14), lineHeight: size(22), color: colors.text },
  notice: { alignItems: 'center', gap: size(24), paddingVertical: size(16) },
});
