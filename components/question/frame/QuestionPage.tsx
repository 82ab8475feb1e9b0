/*
 * Puts one question on the page: type line, text, options, and below them the points for a written
 * answer and the analysis where they are open. The rules of the screen come from answering.way;
 * what the student does goes back to answering by the question's key, and the changed question
 * returns as a prop. Only whether the points are being given is held here.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showToast } from '../../../core/messages';
import { size } from '../../theme';
import { TestAnaly } from '../analysis/TestAnaly';
import { QuestionTestDesc } from '../QuestionTestDesc';
import { QuestionTestOption } from '../QuestionTestOption';
import { QuestionTestType } from '../QuestionTestType';
import { answerKind, filled, type Question, type QuestionSet } from '../rules';
import type { QuestionViewProps } from '../viewProps';
import { SubjectiveScore } from '../written/SubjectiveScore';
import { kindCode } from './answeringWay';
import type { Answering } from './createAnswering';

interface QuestionPageProps extends Pick<QuestionViewProps, 'setup'> {
  answering: Answering;
  question: Question;
  set: QuestionSet;
  isAnalysisOpen: boolean;
  /** The place in the type line, where it is not the one in the group; null shows none. */
  position?: readonly [number, number] | null;
  showsErrorCount?: boolean;
  /** What a screen adds under an open analysis. */
  underAnalysis?: ReactNode;
}

/** One question from its type down to its analysis. */
export function QuestionPage({
  answering,
  question,
  set,
  setup,
  isAnalysisOpen,
  position,
  showsErrorCount,
  underAnalysis,
}: QuestionPageProps) {
  const { way } = answering;
  // Read at the first render only: a question that already has points starts with them open.
  // AnsweringFrame keys the surrounding SwipeArea by question, so the next question starts afresh.
  const [isScoring, setScoring] = useState(filled(question.scoreTextValue));
  const type = kindCode(way, question);
  const isWritten = answerKind(type) === 'subjective';
  const { key } = question;
  const view: QuestionViewProps = { question, setup, onChange: (fields) => answering.change(key, fields) };

  // A text from whyNotScored is shown as a toast and the points stay as they are; undefined opens
  // them.
  function score() {
    const refusal = way.whyNotScored?.(question);
    if (refusal) showToast({ msg: refusal });
    else setScoring(true);
  }

  // With locked set to 'options', a choice is drawn for review while a written answer is not;
  // 'all' puts both under review.
  return (
    <View style={styles.page}>
      <QuestionTestType position={position} question={question} setup={setup} showsErrorCount={showsErrorCount} />
      <View>
        <QuestionTestDesc question={question} setup={setup} />
        <QuestionTestOption
          {...view}
          isScoring={isScoring}
          onAnswered={(by) => answering.answered(key, by)}
          onScore={way.whyNotScored && score}
          review={way.locked === 'all' || (way.locked === 'options' && !isWritten)}
          showsRight={way.showsRight}
          type={type}
          unanswered={way.unanswered}
          withoutPhotos={way.withoutPhotos}
        />
      </View>
      {isScoring && isWritten && <SubjectiveScore {...view} />}
      {way.analysis && isAnalysisOpen && (
        <>
          <TestAnaly
            {...view}
            set={way.notes?.setOf?.(question, set) ?? set}
            setType={way.notes?.setType ?? 'chapter'}
            withoutTags={way.showsRight}
          />
          {underAnalysis}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: size(12) } });
