import { tikuRequest } from '../core/requests';
import { post } from './build';
import type { Count, Outcome } from './records';

// Chapter practice and questions that many users get wrong

type PracticeAnswer = 'id' | 'alias_id' | 'save_type' | 'testanswer' | 'qid' | 'result' | 'user_id' | 'chapter_id';

/** `strbak` is true where the answer is saved on leaving the question rather than on a tap. */
export const chapterSave = post<PracticeAnswer | 'strbak' | 'answer_image_url'>(
  tikuRequest,
  '/app/ChapterTest/testSave',
);
/** Keeps where reciting stopped: the question `id` and, as `test_type`, its group's alias. */
export const readTestSave = post<'id' | 'test_type' | 'user_id' | 'chapter_id'>(
  tikuRequest,
  '/app/ChapterTest/readTestSave',
);
export const submitOftenErrorTestSave = post<PracticeAnswer | 'strbak' | 'answerImageUrl'>(
  tikuRequest,
  '/app/OftenError/testSave',
);
/** A true `result`: cleared. */
export const clearChapterTestInfo = post<'chaptertest_id' | 'user_id'>(
  tikuRequest,
  '/app/ChapterTest/clearChapterTestInfo',
).gives<{ result?: Count | boolean }>({});
export const getChapterReportSaveStartTime = post<'subject_id' | 'user_id' | 'start_time'>(
  tikuRequest,
  '/app/Intelligent/ChapterReport/saveStartTime',
);

// Handed-in tests and test records. `save` lists what was answered (`HandedAnswer`; papers send their scored answers);
// where that is nothing it is left out.

export const ChapterTestSave = post<'save?' | 'chaptertestid' | 'user_id' | 'chapter_id' | 'testvalue'>(
  tikuRequest,
  '/app/ChapterTest/chapterTestSave',
);
/** `result` 1: handed in. */
export const ExamSave = post<'save?' | 'exam_id' | 'user_id' | 'examvalue'>(
  tikuRequest,
  '/app/ExamTest/examSave',
).gives<{
  result?: Count;
}>({});
/** A league's hand-in, whose `save` is null where nothing was answered. */
export const wanExamSave = post<'save' | 'exam_id' | 'user_id' | 'examvalue'>(
  tikuRequest,
  '/app/ExamTest/examSave',
).gives<{
  result?: Count;
}>({});
/** A `result` of 0 or more: deleted. */
export const delChapterTest = post<'chaptertest_id' | 'user_id'>(tikuRequest, '/app/ChapterTest/delChapterTest').gives<{
  result?: Count;
}>({});
export const DelExamTest = post<'examtest_id' | 'user_id'>(tikuRequest, '/app/ExamTest/delExamTest').gives<{
  result?: Count;
}>({});
export const syncTestDeleteSyncTestRecord = post<'test_id'>(tikuRequest, '/app/SyncTest/deleteSyncTestRecord').gives<{
  result?: Count;
}>({});
/** `section_id` joins the sections by ",". */
export const specialTestClearRecord = post<'user_id' | 'chapter_id' | 'section_id'>(
  tikuRequest,
  '/app/SpecialTest/clearRecord',
);
export const saveExitPosition = post<string>(tikuRequest, '/app/SpecialTest/saveExitPosition');

// Question of the day and daily practice

/** Code 0: submitted. */
export const testSave = post<'test_info_id' | 'user_id' | 'test_answer' | 'test_result' | 'test_tab'>(
  tikuRequest,
  '/app/QuestionEveryDay/testSave',
).gives<Outcome>({});
export const everyDayTestSave = post<'save?' | 'chaptertestid' | 'user_id' | 'chapter_id' | 'testvalue'>(
  tikuRequest,
  '/app/EveryDay/EveryDay/testSave',
);
export const everyDayShortBoardTestSave = post<
  'save?' | 'chaptertestid' | 'user_id' | 'testvalue' | 'chaptertest_knowledge_id'
>(tikuRequest, '/app/EveryDay/EveryDayShortBoard/testSave');
export const everyDayUserClockIn = post<'user_id' | 'subject_id' | 'date'>(
  tikuRequest,
  '/app/EveryDay/EveryDay/userClockIn',
);

// Lessons: homework, stage tests, fill-weakness, knowledge points, study records

export const homeWorkerTestSave = post<'save?' | 'chaptertestid' | 'user_id' | 'lesson_id' | 'testvalue'>(
  tikuRequest,
  '/app/HomeWorker/testSave',
);
/** `type`: "record_time", "playback_time", "live_time" when such a lesson starts, "test_time" when its homework opens. */
export const homeWorkerAddRecord = post<'lesson_id' | 'user_id' | 'type'>(tikuRequest, '/app/HomeWorker/addRecord');
export const viewExamStageSave = post<'save?' | 'exam_id' | 'user_id'>(tikuRequest, '/app/StageTest/examSave');
export const shortBoardChapterTestSave = post<
  'save?' | 'chaptertestid' | 'user_id' | 'testvalue' | 'lesson_knowledge_id'
>(tikuRequest, '/app/ShortBoard/testSave');
/** `save_type` "test" saves the answer in `testanswer`; "collect" takes 1 or 0 there. */
export const lessonKnowledgeTestSave = post<PracticeAnswer | 'knowledge_id' | 'answerImageUrl?'>(
  tikuRequest,
  '/app/LessonKnowledge/testSave',
);
/** `type` "enter" or "out". */
export const courseIndexSaveRecord = post<'subject_id' | 'user_id' | 'lesson_id' | 'time_value' | 'type'>(
  tikuRequest,
  '/app/CourseIndex/saveRecord',
);

// Notes; `note_type` 1 is on a question, 2 on a knowledge point

export const saveQuestionNote = post<
  'user_id' | 'relation_id' | 'note_type' | 'content' | 'subject_id' | 'source_type?' | 'source_id?'
>(tikuRequest, '/app/Intelligent/saveQuestionNote');
export const delQuestionNote = post<'user_id' | 'relation_id' | 'note_type' | 'content'>(
  tikuRequest,
  '/app/Intelligent/delQuestionNote',
);
export const MyNoteDelQuestionNote = post<'relation_id' | 'note_type' | 'user_id'>(
  tikuRequest,
  '/app/Intelligent/delQuestionNote',
);

// Wrong questions and error reports

/** `tag_set` joins the tags by ","; a reply of 0 means that they were not saved. */
export const saveErrorTag = post<'user_id' | 'question_id' | 'tag_set'>(
  tikuRequest,
  '/app/Intelligent/saveErrorTag',
).gives<Count>();
/** `times` 100000 never removes a question; `show_knowledge` 1 shown, 2 hidden. */
export const myErrorSaveUserSetting = post<'subject_id' | 'user_id' | 'times' | 'show_knowledge'>(
  tikuRequest,
  '/app/Intelligent/MyError/saveUserSettingV42',
);
export const myErrorSaveResult = post<
  'user_id' | 'subject_id' | 'question_id' | 'test_result' | 'test_answer' | 'answer_image_url'
>(tikuRequest, '/app/Intelligent/MyError/saveResult');
/** `user_feedback` is the kind of error, `feed_info` the user's text. */
export const updateFeedBack = post<'qid' | 'feedback' | 'user_feedback' | 'feed_info'>(
  tikuRequest,
  '/app/FeedBack/updateFeedBack',
);

// Collected questions

/** `source_type` is "chapter", "exam", "short_board", "everyday_short_board" or what the question itself says. */
export const chapterTestSaveCollect = post<
  'user_id' | 'subject_id' | 'question_id' | 'source_type' | 'source_id' | 'chapter_id?' | 'paper_id?'
>(tikuRequest, '/app/ChapterTest/saveCollect');
export const chapterTestCancleCollect = post<'user_id' | 'subject_id' | 'question_id'>(
  tikuRequest,
  '/app/Intelligent/MyCollect/cancleCollect',
);
export const myCollectSaveCollectQuestion = post<
  'user_id' | 'question_id' | 'collect_id' | 'test_result' | 'test_answer' | 'answer_image_url'
>(tikuRequest, '/app/Intelligent/MyCollect/saveCollectQuestion');

// Study tasks

/** `task_type` 1 steady improvement, 2 sprint before the exam; `schedule_type` 1 starts from the current progress. */
export const userTaskCreateSelfTask = post<
  'subject_id' | 'user_id' | 'task_name' | 'task_type' | 'schedule_type' | 'task_days'
>(tikuRequest, '/app/Intelligent/UserTask/createSelfTask');
export const userTaskDeleteSelfTask = post<'record_id'>(tikuRequest, '/app/Intelligent/UserTask/deleteSelfTask');

type TaskAnswer = 'user_id' | 'task_id' | 'question_id' | 'test_answer' | 'test_result' | 'id' | 'answerImageUrl';
/** 2: the task is finished. */
interface TaskProgress {
  task_finish_status?: Count;
}

export const userTaskSaveBaseChapterTask = post<TaskAnswer>(
  tikuRequest,
  '/app/Intelligent/UserTask/saveBaseChapterTask',
);
export const saveOffenErrorAndConsolidateTask = post<TaskAnswer>(
  tikuRequest,
  '/app/Intelligent/UserTask/saveOffenErrorAndConsolidateTask',
).gives<TaskProgress>({});
export const UserTaskSaveErrorQuestionTask = post<TaskAnswer>(
  tikuRequest,
  '/app/Intelligent/UserTask/saveErrorQuestionTask',
).gives<TaskProgress>({});
export const UserTaskSaveSimilarQuestionTask = post<TaskAnswer>(
  tikuRequest,
  '/app/Intelligent/UserTask/saveSimilarQuestionTask',
).gives<TaskProgress>({});
/** `type` "start" or "end". */
export const userTaskSaveTime = post<'user_id' | 'subject_id' | 'time_value' | 'type'>(
  tikuRequest,
  '/app/Intelligent/UserTask/saveTime',
);

// Intelligent atlas

export const saveKnowledgeQuestion = post<Exclude<TaskAnswer, 'task_id'> | 'chapter_id'>(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/saveKnowledgeQuestion',
);
export const intelligentAtlasSaveTime = post<'user_id' | 'type' | 'subject_id' | 'time_value'>(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/saveTime',
);
