import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sameId } from '../../../models/ids';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, night, size } from '../../theme';
import { bankId } from '../notes/bankId';
import { KnowledgePointExpansion } from '../notes/KnowledgePointExpansion';
import { NotesComponent } from '../notes/NotesComponent';
import { WrongQuestionLabel } from '../notes/WrongQuestionLabel';
import { QuestionText } from '../QuestionText';
import { filled, type QuestionSet } from '../rules';
import type { QuestionViewProps } from '../viewProps';
import { AnswersTab } from './AnswersTab';
import { HeadedCard } from './HeadedCard';
import { RightAnswer } from './RightAnswer';
import { VideoAnalysis } from './VideoAnalysis';

interface TestAnalyProps extends QuestionViewProps {
  /** Where the question comes from: its note is kept under `testid`, the player offers its other video analyses. */
  set: Partial<QuestionSet>;
  /** Left out, only the answer and its analysis show. */
  setType?: 'chapter' | 'exam';
  /** A wrong answer takes no tags. */
  withoutTags?: boolean;
  /** The field that holds the student's answer. */
  answerField?: 'test_ans' | 'user_test_answer';
  /** Draws a frame around the note. */
  framesNote?: boolean;
}

/** What there is to learn about a question once its analysis is open. */
export function TestAnaly(props: TestAnalyProps) {
  const { question, setup, set, setType, answerField = 'test_ans' } = props;
  const { text } = setup.nightPattern ? night : colors;
  return (
    <View style={styles.cards}>
      <RightAnswer given={setType && (question[answerField] ?? '')} question={question} setup={setup} />
      {filled(question.test_analysis) && (
        <HeadedCard setup={setup} title="解析：">
          <QuestionText color={text} fontSize={setup.fontSize} html={question.test_analysis} />
        </HeadedCard>
      )}
      <VideoAnalysis question={question} set={set} setup={setup} />
      {setType && <Tabs {...props} key={question.key} setType={setType} />}
    </View>
  );
}

const tabs = ['扩展', '答疑'] as const;

function Tabs({
  setType,
  set,
  withoutTags,
  framesNote,
  ...view
}: TestAnalyProps & Required<Pick<TestAnalyProps, 'setType'>>) {
  const { question, onChange, setup } = view;
  // Every tap on a tab opens it anew, also the one that is open, so that the answers load again.
  const [{ open, taps }, setOpen] = useState<{ open: (typeof tabs)[number]; taps: number }>({ open: '扩展', taps: 0 });
  return (
    <>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {tabs.map((name) => (
          <PressArea
            accessibilityRole="tab"
            aria-selected={name === open}
            key={name}
            onPress={() => setOpen({ open: name, taps: taps + 1 })}
            style={styles.tab}
          >
            <Label style={[styles.name, name === open && styles.openName]}>{name}</Label>
            {name === open && <View style={styles.bar} />}
          </PressArea>
        ))}
      </View>
      {open === '答疑' ? (
        <AnswersTab key={taps} question={question} setup={setup} />
      ) : (
        <>
          {filled(question.knoeledge_name) && <KnowledgePointExpansion question={question} setup={setup} />}
          {question.note_content !== undefined && (
            <NotesComponent
              framed={framesNote}
              note={question.note_content}
              onNote={(note_content) => onChange({ note_content })}
              relationId={bankId(question)}
              setup={setup}
              source={{ type: setType, id: set.testid }}
            />
          )}
          {!withoutTags && question.error_tag !== undefined && sameId(question.test_result, 2) && (
            <WrongQuestionLabel {...view} />
          )}
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  cards: { gap: size(12) },
  tabs: { flexDirection: 'row', backgroundColor: colors.card },
  tab: { flex: 1, height: Math.max(40, size(44)), alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: font(14), color: colors.textSoft },
  openName: { color: colors.brand },
  bar: {
    position: 'absolute',
    bottom: size(6),
    width: size(18),
    height: size(2),
    borderRadius: size(1),
    backgroundColor: colors.brand,
  },
});
