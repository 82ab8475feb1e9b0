import type { AnsweringWay } from '../../../components/question/frame/answeringWay';
import type { Answering, AnsweringActions } from '../../../components/question/frame/createAnswering';
import { saveInChapter } from '../../../components/question/frame/saveInChapter';
import { sendStar } from '../../../components/question/frame/sendStar';
import { filled, flattenSet, type Question, type QuestionSet } from '../../../components/question/rules';
import { showToast } from '../../../core/messages';
import { answerQueue, askForQuestions } from '../../../models/answerQueue';
import { currentStudent } from '../../../models/app/currentStudent';
import { sameId } from '../../../models/ids';
import { viewSectionTest } from '../../../services/practice';
import { noQuestions } from '../../../services/questions';
import type { SpecialTestParams } from './params';

export const sectionWay: AnsweringWay = {
  setupType: 1,
  nextDelay: 500,
  kindFrom: 'group',
  analysis: 'screen',
  notes: { setType: 'exam' },
  card: { hasToggle: true },
};

export const sectionActions = ({ chapterId }: SpecialTestParams): AnsweringActions => ({
  save: (question) => void saveInChapter(question, { result: question.test_result, isLeft: true, chapterId }),
  collect: (question, isCollected, { testid }) =>
    sendStar(question, isCollected, { source_type: 'chapter', source_id: testid, chapter_id: chapterId }),
});

/** The questions of a section, once the answers given before have reached the school. */
export async function loadSection({ sectionId, chapterId }: SpecialTestParams) {
  await answerQueue.flush();
  const { userId } = currentStudent();
  const asked = { user_id: userId, section_id: sectionId, chapter_id: chapterId };
  return askForQuestions(() => viewSectionTest(asked), 'practice');
}

/** Where the student stopped; if that question is gone, the first of its type. */
const lastQuestion = (questions: readonly Question[], { last_test, last_testtype }: QuestionSet) =>
  questions.find(({ unique_id }) => unique_id === last_test) ??
  questions.find(({ group }) => sameId(group.alias_id, last_testtype));

/** Shows the questions from where the student stopped. */
export function beginSection(answering: Answering, set: QuestionSet = noQuestions) {
  const questions = flattenSet(set.testset);
  answering.start({ set, questions });
  if (!filled(set.last_test) || !filled(set.last_testtype)) return;
  const last = lastQuestion(questions, set);
  if (!last) return;
  showToast({ msg: '已为您自动跳转上次退出时的停留页面!' });
  answering.goOn(last);
}
