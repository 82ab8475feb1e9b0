import {
  type Answer,
  choiceQuestionType,
  type PaperQuestion,
  scoringType,
  singleChoiceQuestionsType,
  subjectiveQuestionType,
  tapLetter,
  withAnswer,
} from './courseExitModal';
import { PaperGroup, PaperPage } from './PaperPage';
import { PopupChoiceQuestion } from './PopupChoiceQuestion';
import { PopupSubjectiveInput } from './PopupSubjectiveInput';
import { ScoredQuestion } from './ScoredQuestion';

interface QuestionnaireProps {
  desc: string;
  popupData: PaperQuestion[];
  onModifyData: (questions: PaperQuestion[]) => void;
}

export const Questionnaire = ({ desc, popupData, onModifyData }: QuestionnaireProps) => (
  <PaperPage desc={desc}>
    {popupData.map((question) => (
      <PaperGroup key={question.id} name={question.test_name}>
        <QuestionBody
          onAnswer={(answer) => onModifyData(withAnswer(popupData, question, answer))}
          question={question}
        />
      </PaperGroup>
    ))}
  </PaperPage>
);

interface QuestionBodyProps {
  question: PaperQuestion;
  onAnswer: (answer: Answer) => void;
}

function QuestionBody({ question, onAnswer }: QuestionBodyProps) {
  const { test_type, user_test_answer } = question;
  if (choiceQuestionType.includes(test_type)) {
    return (
      <PopupChoiceQuestion
        isRadio={singleChoiceQuestionsType.includes(test_type)}
        onQuestion={(letter) => onAnswer(tapLetter(question, letter))}
        test={{ ...question, user_test_answer: String(user_test_answer) }}
      />
    );
  }
  if (subjectiveQuestionType.includes(test_type)) return <PopupSubjectiveInput onChange={onAnswer} test={question} />;
  return scoringType.includes(test_type) ? <ScoredQuestion onChange={onAnswer} test={question} /> : null;
}
