import { isSubjective, judge, type Question } from '../../../components/question/rules';
import { studentOf } from '../../../components/question/studentOf';
import { answerQueue } from '../../../models/answerQueue';
import type { CourseExercisesParams } from '../params';

type Kept = { save_type: 'test'; testanswer: string | null | undefined } | { save_type: 'collect'; testanswer: 0 | 1 };

function keep(question: Question, kept: Kept, { chapterid, sectionid }: CourseExercisesParams) {
  const { id, qid, alias_id, test_ans, test_result } = question;
  const answer = {
    ...kept,
    id,
    qid,
    alias_id,
    result: isSubjective(question) ? test_result : judge(question, test_ans ?? ''),
    chapter_id: chapterid,
    knowledge_id: sectionid,
    user_id: studentOf(question),
  };
  void answerQueue.add(kept.save_type === 'collect' ? 'lessonStar' : 'lessonKnowledgeTestSave', answer);
}

/** What the student does with the questions of a lesson's knowledge point, on its way to the school. */
export const pointAnswers = (params: CourseExercisesParams) => ({
  save: (question: Question) => keep(question, { save_type: 'test', testanswer: question.test_ans }, params),
  collect: (question: Question, isCollected: boolean) =>
    keep(question, { save_type: 'collect', testanswer: isCollected ? 1 : 0 }, params),
});
