import { ScrollView, StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { DefContents } from '../../../components/defaultPages';
import { IconFont } from '../../../components/IconFont';
import type { IconName } from '../../../components/iconNames';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { filled, typeName } from '../../../components/question/rules';
import { colors, font, size } from '../../../components/theme';
import { tellLost } from '../../../core/messages';
import { replace, useParams } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { dispatch, useSelector } from '../../../core/store';
import { getPaperTestPaperConfig, type PaperPart, type PaperPlan } from '../../../services/papers';
import { aliasOf, ordinal, partScore } from './paperPlan';
import type { MockTestParams, PaperTestParams } from './params';

type Params = PaperTestParams | MockTestParams;

const isMock = (params: Params): params is MockTestParams => params.originalPage === 'syncTest';

/** A mock test takes this page's place: its report leads back to where it was composed. */
function start(params: Params) {
  if (!isMock(params)) return routerNavigate('ExamPaper', params, params.originalPage ?? '');
  const { userid, subjectid, originalPage } = params;
  const name = '模拟测试';
  dispatch(
    replace('TikuExamtest', {
      userid,
      subid: subjectid,
      testType: 'cs',
      examType: name,
      examName: name,
      originalPage,
      isTestType: '抽测',
      istest: 'mn',
      pageType: originalPage,
    }),
  );
}

/** What awaits the student in a paper, before its clock starts. */
export function PaperTestDettagliView() {
  const params = useParams<'PaperTestDettagliView'>();
  const user = useSelector((state) => state.app.user.id);
  const subject = useSelector((state) => params.subjectid ?? state.app.currentMajor.subjectId);
  const plan = useLoaded(
    () => getPaperTestPaperConfig({ subject_id: subject ?? '', user_id: user ?? '' }),
    [subject, user],
    { onFailure: tellLost('获取数据失败,') },
  );
  return (
    <View style={styles.page}>
      <WhenLoaded empty={<DefContents msg="当前科目暂无可显示的试卷信息" />} loaded={plan}>
        {(data) => (
          <ScrollView showsVerticalScrollIndicator={false}>
            <View style={styles.card}>
              <Label style={styles.name}>{params.examName}</Label>
              <View style={styles.divider} />
              <PlanView plan={data} />
              <GradientButton btnText="开始考试" customBtnStyle={styles.start} onClickBtn={() => start(params)} />
            </View>
          </ScrollView>
        )}
      </WhenLoaded>
    </View>
  );
}

const PlanView = ({ plan: { settime, score, type_config: parts } }: { plan: PaperPlan }) => (
  <>
    <View style={styles.heading}>
      <Dots sizes={[3, 5, 7]} />
      <Label accessibilityRole="header" style={styles.hint}>
        考前提示
      </Label>
      <Dots sizes={[7, 5, 3]} />
    </View>
    <View style={styles.facts}>
      {filled(settime) && <Fact icon="shijuan-kaoshishijian" text={`考试时间：${settime}分钟`} />}
      {filled(score) && <Fact icon="shijuan-fenshu" text={`总分：${score}分`} />}
    </View>
    {parts.length > 0 && <Label style={styles.count}>共分为{parts.length}个部分：</Label>}
    {parts.map((part, place) => (
      <PartView key={ordinal(place)} part={part} place={place} />
    ))}
  </>
);

const Dots = ({ sizes }: { sizes: number[] }) => (
  <View style={styles.dots}>
    {sizes.map((width) => (
      <View key={width} style={[styles.dot, { width: size(width), height: size(width) }]} />
    ))}
  </View>
);

const Fact = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.fact}>
    <IconFont color={colors.brand} name={icon} size={16} />
    <Label style={styles.text}>{text}</Label>
  </View>
);

function PartView({ part, place }: { part: PaperPart; place: number }) {
  const name = useSelector((state) => typeName(state.app.AllTestTypeData, aliasOf(part)));
  const count = part.value?.TEST_COUNT;
  return (
    <View style={styles.part}>
      <Label style={styles.partName}>
        {ordinal(place)}
        {name}
      </Label>
      {filled(count) && (
        <Label style={styles.text}>
          本类题共<Label style={styles.number}>{count}</Label>小题，共
          <Label style={styles.number}>{partScore(part)}</Label>分
        </Label>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  card: {
    width: size(345),
    alignSelf: 'center',
    marginVertical: size(12),
    padding: size(18),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  name: { fontSize: font(18), fontWeight: 'bold', color: colors.text, textAlign: 'center' },
  divider: { height: 1, marginVertical: size(14), backgroundColor: colors.line },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(10) },
  hint: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  dots: { flexDirection: 'row', alignItems: 'center', gap: size(4) },
  dot: { borderRadius: 99, backgroundColor: colors.brand },
  facts: { marginTop: size(14), flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: size(8) },
  fact: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  text: { fontSize: font(14), lineHeight: size(22), color: colors.textSoft },
  count: { marginTop: size(14), fontSize: font(14), color: colors.text },
  part: { marginTop: size(10), gap: size(2) },
  partName: { fontSize: font(15), fontWeight: 'bold', color: colors.text },
  number: { color: colors.brand },
  start: { alignSelf: 'center', marginTop: size(20) },
});
