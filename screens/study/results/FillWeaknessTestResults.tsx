import { ScrollView, StyleSheet } from 'react-native';
import { handleCustomerService } from '../../../components/customerService';
import { CardButton } from '../../../components/dialogs/CardButton';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { GradePicture } from '../../../components/report/GradePicture';
import { HeadBlock } from '../../../components/report/HeadBlock';
import { accuracyHead, type ResultHead, usedTime } from '../../../components/report/heads';
import { size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import { routerNavigate } from '../../../core/pages';
import { currentStudent } from '../../../models/app/currentStudent';
import type { TestSummary } from '../../../services/questions';
import { finishedTests } from '../../exams/finishedTests';

const weakPointHead = (result: TestSummary): ResultHead => ({
  ...accuracyHead(result),
  totalScore: 100,
  isSplit: true,
  cells: [
    { name: '用时', value: usedTime(result.usetime) },
    { name: '对题数', value: String(result.test_value || 0), rest: `/${result.testcount || 0}` },
  ],
});

/** The report of a test about a weak point. It lies over the point, which asks anew how it stands. */
export function FillWeaknessTestResults() {
  const { typeName: istest, testid, lessonId, knowledgeId, examName } = useParams<'FillWeaknessTestResults'>();
  const test = { testid, lessonId, knowledgeId };
  const report = useLoaded(() => finishedTests[istest](test, currentStudent()), [testid]);
  return (
    <WhenLoaded loaded={report}>
      {(result) => {
        const head = weakPointHead(result as TestSummary);
        return (
          <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
            <HeadBlock head={head} istest={istest} />
            <GradePicture onConsult={() => void handleCustomerService()} share={head.fill / 100} />
            <CardButton
              height={44}
              onPress={() => routerNavigate('ExamAnalysis', { ...test, istest, examName }, '查看解析')}
              style={styles.button}
              text="查看解析"
            />
          </ScrollView>
        );
      }}
    </WhenLoaded>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: size(24), gap: size(24), alignItems: 'center' },
  button: { width: size(345) },
});
