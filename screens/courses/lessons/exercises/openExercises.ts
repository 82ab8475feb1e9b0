import { showToast } from '../../../../core/messages';
import { routerNavigate } from '../../../../core/pages';
import { findHandedIn, findHandedInPaper } from '../../../../models/answerQueue/keptTests';
import type { Lesson, StageTest } from '../../../../services/lessons';
import type { LessonListParams } from '../params';
import { countBegun, trackInStage } from '../track';

// All of it opens over the list, to which its reports lead back.

/** What the questions and the report of homework have in common. */
const drawn = { isTestType: '抽测', originalPage: '课程列表' };

// What was handed in last may still wait for a network, or the list be older (`asOf`): it doesn't know it then.

type AsOf = number | undefined;

const newestHomework = ({ id }: Lesson, asOf: AsOf) =>
  findHandedIn('homeWorkerTestSave', { lesson_id: id }, asOf)?.chaptertestid;
const newestStageTest = ({ relation_id }: StageTest, asOf: AsOf) =>
  findHandedIn('viewExamStageSave', { paper_id: relation_id }, asOf)?.exam_id;

/** The homework of a lesson, or its report once it has been handed in. */
export function openHomework(lesson: Lesson, listparams: LessonListParams, asOf: AsOf) {
  const { id: lessonId, lesson_name: examName } = lesson;
  const testid = newestHomework(lesson, asOf) ?? lesson.last_test_id;
  trackInStage('StartHomework', listparams, lesson, { is_restart: testid ?? '' });
  countBegun(lessonId, 'test_time');
  const { softName } = listparams;
  const homework = { ...drawn, lessonId, examName, examType: '课后作业', softName, listparams };
  if (testid) {
    routerNavigate('ExamTestresult', { ...homework, istest: 'homework', testid }, '测试报告');
  } else {
    routerNavigate('CourseHomework', { ...homework, typeName: 'homework', testType: 'cs' }, '课后作业');
  }
}

/** Practises what the homework showed to be weak. */
export function openWeakPoints(lesson: Lesson, listparams: LessonListParams) {
  trackInStage('ImproveShortBoard', listparams, lesson);
  if (!(Number(lesson.has_homework_test_over) > 0)) return showToast({ msg: '请完成课后作业，再进行补短板！' });
  const { id: lessonId, lesson_name: lessonName } = lesson;
  routerNavigate('FillWeaknessList', { sourcePage: 'live', lessonId, lessonName }, '补短板');
}

/** A test that the school says nothing about counts as taken. */
export const isTaken = ({ has_done }: StageTest) => Number(has_done) !== 0;

export const isPassed = ({ right_rate }: StageTest) => Number(right_rate ?? 0) >= 0.6;

/** A stage test, or its report once it has been taken. */
export function openStageTest(test: StageTest, listparams: LessonListParams, asOf: AsOf) {
  const isRestart = isTaken(test);
  trackInStage('StartStageTest', listparams, undefined, { is_restart: isRestart, exam_name: test.paper_name });
  if (test.result_model === '1') openByPoints(test, listparams, asOf);
  else openByShare(test, listparams, asOf);
}

/** Scored by the share of right answers. */
function openByShare(test: StageTest, listparams: LessonListParams, asOf: AsOf) {
  const newest = newestStageTest(test, asOf);
  const params = {
    ...drawn,
    testid: newest ?? test.exam_test_id,
    paperid: test.relation_id,
    chapterid: test.paper_chapter,
    examName: test.paper_name,
    examType: '阶段测试',
    softName: listparams.softName,
    listparams,
  };
  if (newest || isTaken(test)) routerNavigate('CourseStageTestResults', params, '测试报告');
  else routerNavigate('CourseStageTest', params, '阶段测试');
}

function openByPoints(test: StageTest, listparams: LessonListParams, asOf: AsOf) {
  const params = {
    istest: 'stageTestScore',
    isTestType: '抽测',
    originalPage: 'stageTestScorePage',
    paperid: test.relation_id,
    chapterid: test.paper_chapter,
    examName: test.paper_name,
    chaptername: test.paper_name,
    type: '5',
    listparams,
  } as const;
  const newest = findHandedInPaper(test.relation_id, asOf)?.exam_id;
  if (newest || isTaken(test))
    routerNavigate('ExamTestresult', { ...params, testid: newest ?? test.exam_test_id }, '阶段测试');
  else routerNavigate('PaperTestDettagliView', { ...params, testType: 'cs' }, '阶段测试');
}
