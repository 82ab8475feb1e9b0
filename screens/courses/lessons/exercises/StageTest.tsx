import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { PressArea, reach } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import { useParams } from '../../../../core/navigation';
import type { StageTest as Test } from '../../../../services/lessons';
import { useLessonActions } from '../LessonActions';
import { isPassed, isTaken, openStageTest } from './openExercises';

const orange = colors.underWay;

const results = {
  none: { text: '未考试', color: colors.textFaint },
  passed: { text: '及格', color: colors.brand },
  failed: { text: '不及格', color: orange },
};

export function StageTest({ test }: { test: Test }) {
  const { ensureSignedIn, asOf } = useLessonActions();
  const listparams = useParams<'Livelist'>();
  const taken = isTaken(test);
  const result = results[taken ? (isPassed(test) ? 'passed' : 'failed') : 'none'];
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Label numberOfLines={1} style={styles.name}>
          {test.paper_name}
        </Label>
        <Label style={styles.text}>
          考试结果：<Label style={{ color: result.color }}>{result.text}</Label>
        </Label>
      </View>
      <PressArea
        hitSlop={reach(size(32))}
        onPress={() => ensureSignedIn() && openStageTest(test, listparams, asOf)}
        style={[styles.button, taken && styles.report]}
      >
        <Label style={[styles.buttonText, taken && styles.reportText]}>{taken ? '查看报告' : '开始练习'}</Label>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: size(81),
    paddingHorizontal: size(16),
    borderRadius: size(8),
    backgroundColor: colors.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12),
  },
  texts: { flex: 1, gap: size(8) },
  name: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  text: { fontSize: font(12), color: colors.textFaint },
  button: {
    width: size(88),
    height: size(32),
    borderRadius: size(16),
    backgroundColor: '#E4FBF5',
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { fontSize: font(14), color: colors.brand },
  report: { backgroundColor: '#FFF0E5' },
  reportText: { color: orange },
});
