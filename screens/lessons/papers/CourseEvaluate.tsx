import type { ComponentType } from 'react';
import {
  type Answer,
  type PaperGroup as Group,
  type PaperQuestion,
  scoringType,
  subjectiveQuestionType,
  withAnswer,
} from './courseExitModal';
import { PaperGroup, PaperPage } from './PaperPage';
import { PopupSubjectiveInput } from './PopupSubjectiveInput';
import { ScoredQuestion } from './ScoredQuestion';

interface CourseEvaluateProps {
  desc: string;
  RateData: Group[];
  onModifyData: (groups: Group[]) => void;
}

export function CourseEvaluate({ desc, RateData, onModifyData }: CourseEvaluateProps) {
  const answer = (group: Group, question: PaperQuestion, given: Answer) =>
    onModifyData(
      RateData.map((other) =>
        other === group ? { ...group, testlib: withAnswer(group.testlib, question, given) } : other,
      ),
    );
  return (
    <PaperPage desc={desc}>
      {RateData.map((group, place) => {
        const Body = bodyOf(group.test_type);
        return (
          <PaperGroup key={String(place)} name={group.test_name}>
            {Body &&
              group.testlib.map((question) => (
                <Body key={question.id} onChange={(given) => answer(group, question, given)} test={question} />
              ))}
          </PaperGroup>
        );
      })}
    </PaperPage>
  );
}

function bodyOf(type: number): ComponentType<{ test: PaperQuestion; onChange: (answer: Answer) => void }> | undefined {
  if (scoringType.includes(type)) return ScoredQuestion;
  if (subjectiveQuestionType.includes(type)) return PopupSubjectiveInput;
}
