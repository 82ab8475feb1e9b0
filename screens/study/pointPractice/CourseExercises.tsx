import { AnsweringFrame } from '../../../components/question/frame/AnsweringFrame';
import type { AnsweringWay } from '../../../components/question/frame/answeringWay';
import { useAnswering } from '../../../components/question/frame/useAnswering';
import { mapSet, useBeginning } from '../../../components/question/frame/useBeginning';
import { filled, flattenSet, placeOfId, type QuestionSet } from '../../../components/question/rules';
import { back, useParams } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { answerQueue, askForQuestions } from '../../../models/answerQueue';
import { currentStudent } from '../../../models/app/currentStudent';
import { lessonKnowledgeChapterAllTest } from '../../../services/lessonTests';
import { pointAnswers } from './pointAnswers';

const way: AnsweringWay = {
  setupType: 1,
  nextDelay: 100,
  kindFrom: 'question',
  analysis: 'question',
  looksForAnalysis: true,
  unanswered: '请先填写您的答案',
  withoutPhotos: true,
  card: { hasToggle: true },
};

function startingPlace(set: QuestionSet) {
  const questions = flattenSet(set.testset);
  const isBegun = filled(set.last_test) && filled(set.last_testtype);
  return { set, questions, index: isBegun ? placeOfId(questions, set.last_test) : 0 };
}

/** Practice over the questions of a lesson's knowledge point. It lies over the lesson. */
export function CourseExercises() {
  const params = useParams<'CourseExercises'>();
  const { chapterid, sectionid, chapterName } = params;
  const answering = useAnswering(way, pointAnswers(params));

  const retry = useBeginning(answering, async () => {
    await answerQueue.flush();
    const { userId } = currentStudent();
    const asked = { chapterId: chapterid, knowledgeId: sectionid, userId };
    return mapSet(await askForQuestions(() => lessonKnowledgeChapterAllTest(asked), 'practice'), startingPlace);
  });

  function leave() {
    answering.saveLast();
    dispatch(back());
  }

  return <AnsweringFrame answering={answering} onLeave={leave} onRetry={retry} title={chapterName || '知识点练习 '} />;
}
