import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from '../../../core/store';
import { announce } from '../../../platform/announce';
import { useScreenReader } from '../../../platform/screenReader';
import { PressArea } from '../../PressArea';
import { filled, isSubjective, type Question, typeName } from '../rules';
import type { Direction } from './moves';

interface StepsByEarProps {
  question: Question;
  /** From 1, as the answer card counts. */
  place: number;
  isAnalysisOpen: boolean;
  onStep(direction: Direction): void;
}

/** What the analysis begins with. */
function resultOf(question: Question) {
  if (isSubjective(question)) return '解析';
  const { test_answer, test_ans } = question;
  return `正确答案：${test_answer}${filled(test_ans) ? `，我的答案：${test_ans}` : ''}`;
}

/**
 * A screen reader keeps swipes to itself. So who uses one finds two buttons above the question, which nobody sees, and
 * hears what comes up: another question, or whether his answer was right.
 */
export function StepsByEar({ question, place, isAnalysisOpen, onStep }: StepsByEarProps) {
  const isRead = useScreenReader();
  const type = useSelector((state) => typeName(state.app.AllTestTypeData, question.alias_id));
  const { key } = question;
  const title = `${type}，第${place}题`;
  const result = isAnalysisOpen ? resultOf(question) : undefined;
  const told = useRef({ key, result });
  useEffect(() => {
    const before = told.current;
    told.current = { key, result };
    if (!isRead) return;
    if (before.key !== key) announce(title);
    else if (result && result !== before.result) announce(result);
  }, [isRead, key, title, result]);

  if (!isRead) return null;
  return (
    <View style={styles.line}>
      <PressArea aria-label="上一题" onPress={() => onStep('back')} style={styles.step} />
      <PressArea aria-label="下一题" onPress={() => onStep('forward')} style={styles.step} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', height: 20 },
  step: { flex: 1 },
});
