import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { handleCustomerService } from '../../../components/customerService';
import { DefContents } from '../../../components/defaultPages';
import { CardButton, looks } from '../../../components/dialogs/CardButton';
import { RecommendedGoods } from '../../../components/goods/RecommendedGoods';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { GradePicture } from '../../../components/report/GradePicture';
import { HeadBlock } from '../../../components/report/HeadBlock';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { navigate, useBackButton, useParams } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { dispatch, getState, useSelector } from '../../../core/store';
import { keptMessage } from '../../../models/answerQueue';
import { unlessKept } from '../../../models/answerQueue/keptTests';
import type { TestSummary } from '../../../services/questions';
import { DayPoints } from './DayPoints';
import { EarlierHomework, EarlierTests, paperColumns } from './EarlierTests';
import { hasEarlierResults, resultKinds } from './kinds';
import { LeagueAnalysis } from './LeagueAnalysis';
import type { TestResultParams } from './params';

function reportView({ isTestType = '', originalPage = '', examName = '' }: TestResultParams) {
  const { subjectName, majorName } = getState().app.currentMajor;
  rnSensorsAnalytics('TestResultView', {
    exam_type: isTestType,
    original_page: originalPage,
    exam_name: examName,
    subject_name: subjectName,
    major_name: majorName,
  });
}

function consult() {
  rnSensorsAnalytics('UserConsult', { original_page: '测试报告' });
  void handleCustomerService();
}

/** The report of a finished test of any kind. */
export function ExamTestresult() {
  const params = useParams<'ExamTestresult'>();
  const { istest, testid, chapterid, paperid, lessonId, originalPage, date } = params;
  const kind = resultKinds[istest];
  const subject = useSelector((state) => state.app.currentMajor.subjectId);
  const results = useLoaded(
    () => unlessKept(!!kind.kept(params), () => kind.load(params)),
    [istest, testid, chapterid, paperid, lessonId, subject],
    { onReturn: 'behindAnswers' },
  );
  useEffect(() => reportView(params), [params]);

  const goBack = () => kind.back(params);
  useBackButton(goBack);

  return (
    <>
      <StackHeader
        centred
        onBack={goBack}
        right={
          originalPage === 'DailyPracticeCalendarView' && (
            <PressArea onPress={() => dispatch(navigate('DailyPracticeShareView', { date }))} style={styles.share}>
              <Label style={styles.shareText}>分享</Label>
            </PressArea>
          )
        }
        title="测试报告"
      />
      <View style={styles.page}>
        <WhenLoaded empty={<DefContents msg="暂无测试记录" />} loaded={results}>
          {(tests) => (tests === 'kept' ? <DefContents msg={keptMessage} /> : <Report params={params} tests={tests} />)}
        </WhenLoaded>
      </View>
    </>
  );
}

function Report({ params, tests }: { params: TestResultParams; tests: TestSummary[] }) {
  const { istest, testid, paperid = '', lessonId } = params;
  const kind = resultKinds[istest];
  const [newest] = tests;
  const hasConsultation = useSelector(({ app }) => !!app.consultationId[String(app.currentMajor.majorId)]);
  if (!newest) return null;
  const head = kind.head(newest);
  const openAnalysis = () => routerNavigate('ExamAnalysis', params, '查看解析');
  const openWeakPoints = () => {
    dispatch(navigate('FillWeaknessList', { sourcePage: 'FillWeaknessDailyPractice', testId: testid }));
  };
  return (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <HeadBlock
        head={head}
        istest={istest}
        onRanking={() => routerNavigate('ExamLeagueRanjingList', { ...params }, '模考联赛排名')}
      >
        <View style={styles.buttons}>
          <CardButton look={looks.outline} onPress={() => kind.retake(params)} style={styles.button} text="重新测试" />
          <View style={styles.button}>
            {istest === 'ls' ? (
              <LeagueAnalysis onOpen={openAnalysis} paper={paperid} />
            ) : (
              <CardButton onPress={openAnalysis} text="查看解析" />
            )}
          </View>
        </View>
      </HeadBlock>
      {hasEarlierResults(params) && <EarlierTests columns={paperColumns} tests={tests} />}
      {istest === 'dailyPractice' && newest.short_board_info && (
        <DayPoints onPractise={openWeakPoints} points={newest.short_board_info} />
      )}
      {istest === 'homework' ? (
        <EarlierHomework lessonId={lessonId} />
      ) : (
        <>
          {hasConsultation && <GradePicture onConsult={consult} share={head.share} />}
          <RecommendedGoods
            onOpen={({ id, soft_id }) => routerNavigate('newGoodsDetail', { goodsId: id, softId: soft_id }, '商品详情')}
          />
        </>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  buttons: { flexDirection: 'row', gap: size(17) },
  button: { flex: 1 },
  content: { paddingVertical: size(24), gap: size(24) },
  share: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  shareText: { fontSize: font(14), color: colors.brand },
});
