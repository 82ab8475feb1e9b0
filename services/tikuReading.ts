import { getCollegesRequest, tikuRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { get, post } from './build';
import type { Chapter, PointResult, Question, QuestionGroup, QuestionSet, TestSummary } from './questions';
import { chapter, questionGroup, questionSet, testSummary } from './questions';
import type { College, Count, ErrorTag, Flag, Id, TestTypeName } from './records';
import { college } from './records';
import type { SelfTaskInfo, SignInRanking, TaskDay, TaskMonth, TaskPlan } from './tasks';
import { selfTaskInfo, signInRanking, taskDay, taskMonth, taskPlan } from './tasks';

// Majors and question types

/** Works before any sign-in. */
export const GetCollegesWithMajors = post(getCollegesRequest, '/app/College/getCollegesWithMajors').gives<College[]>([
  college,
]);
export const GetAllTestType = post(tikuRequest, '/app/TestAlias/getTestAliasAndErrorTag').gives<{
  alias: TestTypeName[];
  error_tag: ErrorTag[];
}>({ alias: [{}], error_tag: [{}] });

// Chapter practice

/** `current_mode` 1 orders the questions by type, any other by knowledge point. */
interface LastPractice {
  chapter_id: Id;
  chapter_name: string;
  done_count: Count;
  error_count: Count;
  not_done_count: Count;
  total_count: Count;
  current_mode: Count;
}

/** An empty text where the subject has no chapters. */
export const getChapterList = post<'subject_id' | 'user_id'>(tikuRequest, '/app/ChapterTest/getAllChapterInfo').gives<
  Chapter[]
>([chapter]);
export const chapterAlltest = post<'chapter_id' | 'user_id'>(
  tikuRequest,
  '/app/ChapterTest/chapterAllTest',
).gives<QuestionSet>(questionSet);
export const viewSectionTest = post<'chapter_id' | 'section_id' | 'user_id'>(
  tikuRequest,
  '/app/ChapterTest/viewSectionTest',
).gives<QuestionSet>(questionSet);
/** `section` is empty for a whole chapter. An empty `testset`: the chapter has no order by knowledge point. */
export const getViewKnowledgeTest = post<'chapter_id' | 'user_id' | 'section'>(
  tikuRequest,
  '/app/Intelligent/viewKnowledgeTestNew',
).gives<QuestionSet>(questionSet);
export const getChapterTestRecord = post<'user_id' | 'subject_id'>(
  tikuRequest,
  '/app/ChapterTest/getChapterTestRecord',
).gives<LastPractice>({});
export const getCountError = post<string>(tikuRequest, '/app/ChapterTest/countErrorNew').gives<Record<string, unknown>>(
  {},
);
export const getViewChapterTestCollect = post<string>(tikuRequest, '/app/ChapterTest/viewChapterTestCollect');

// Questions that many users get wrong

export const subjectOftenErrorAllTestNew = post<'subject_id' | 'user_id'>(
  tikuRequest,
  '/app/OftenError/subjectAllTestNew',
).gives<QuestionSet>(questionSet);
export const getOftenErrorViewKnowledgeTestNew = post<'subject_id' | 'user_id'>(
  tikuRequest,
  '/app/OftenError/viewKnowledgeTestNew',
).gives<QuestionSet>(questionSet);
export const getOftenErrorCurrentMode = post<'user_id' | 'subject_id'>(
  tikuRequest,
  '/app/OftenError/getOftenErrorCurrentMode',
).gives<Pick<LastPractice, 'current_mode'>>({});

// Whole-chapter tests

/** With a `testid` that test is taken again. */
export const chapterTest = post<'chapter_id' | 'user_id' | 'testid?'>(
  tikuRequest,
  '/app/ChapterTest/chapterTest',
).gives<QuestionSet>(questionSet);
export const chapterTestList = post<'chapter_id' | 'user_id' | 'test_number'>(
  tikuRequest,
  '/app/ChapterTest/chapterTestList',
).gives<{ testlist: TestSummary[] }>({ testlist: [testSummary] });
export const viewChapterTest = post<'chapter_id' | 'user_id' | 'testid'>(
  tikuRequest,
  '/app/ChapterTest/viewChapterTest',
).gives<QuestionSet & TestSummary>({ ...questionSet, ...testSummary });

// Paper tests

export interface PaperPart {
  /** The question type stands behind the "_". */
  name: string;
  /** The questions, the points of each, and how many sub-questions it has. */
  value?: { TEST_COUNT?: Count; TEST_VALUE?: Count; TEST_COUNT_CHILD?: Count };
}

export const paperPart: Shape<PaperPart> = { name: '', value: {} };

export interface PaperPlan {
  /** Minutes. */
  settime?: Count | null;
  score?: Count | null;
  type_config: PaperPart[];
}

export const paperPlan: Shape<PaperPlan> = { type_config: [paperPart] };

export interface Paper {
  id: Id;
  chapter_id: Id;
  paper_name: string;
  /** 0: it can be taken; any other: it is still to come. */
  isview: Count;
  has_done: Count;
  /** Of the last attempt: its points and its id. */
  exam_value?: Count | null;
  exam_test_id?: Id | null;
  /** The full score. */
  score?: Count | null;
}

export interface PaperGroup {
  id: Id;
  chapter_name: string;
  papers: Paper[];
}

export const paperGroup: Shape<PaperGroup> = { papers: [{}] };

export const ExamTest = post<'subject_id' | 'user_id' | 'exam_id?'>(
  tikuRequest,
  '/app/ExamTest/examTest',
).gives<QuestionSet>(questionSet);
export const ExamCount = post<'subject_id' | 'user_id' | 'examcount'>(tikuRequest, '/app/ExamTest/examCount').gives<{
  examlist: TestSummary[];
}>({ examlist: [testSummary] });
export const ViewExam = post<'subject_id' | 'examtest_id' | 'user_id'>(
  tikuRequest,
  '/app/ExamTest/viewExam',
).gives<QuestionSet>(questionSet);
/** Only the questions answered wrong. */
export const getViewErrorExam = post<'subject_id' | 'examtest_id' | 'user_id'>(
  tikuRequest,
  '/app/ExamTest/viewErrorExam',
).gives<QuestionSet>(questionSet);
/** With an `examtest_id` that test is taken again. */
export const examPaper = post<'user_id' | 'chapter_id' | 'paper_id' | 'examtest_id?'>(
  tikuRequest,
  '/app/PaperTest/examPaper',
).gives<QuestionSet>(questionSet);
/** The latest comes first. */
export const getPaperTestCount = post<'paper_id' | 'papercount' | 'user_id'>(
  tikuRequest,
  '/app/PaperTest/getPaperTestCount',
).gives<{ papercount: TestSummary[] }>({ papercount: [testSummary] });
export const getPaperTestPaperConfig = get(
  tikuRequest,
  '/app/PaperTest/getPaperConfig?subject_id={subject_id}&user_id={user_id}',
).gives<PaperPlan>(paperPlan);
/** `type` 1 forecast papers, 2 past papers, 3 selected papers. */
export const getForecastOrPass = post<'subject_id' | 'user_id' | 'type'>(
  tikuRequest,
  '/app/ExamTest/getForecastOrPass',
).gives<PaperGroup[]>([paperGroup]);

// Mock-exam leagues; `paper_type` is the id of the league's paper

export interface Race {
  id: Id;
  race_name: string;
  start_time?: string | null;
  end_time?: string | null;
  paper_id: Id;
  /** What the user has handed in, by subject. */
  papers: { subject_id: Id; paper_type: Id }[];
}

export const race: Shape<Race> = { papers: [{}] };

export interface RankedStudent {
  image_icon?: string | null;
  user_nicename?: string;
  /** Seconds. */
  usetime?: Count;
  /** The score. */
  ev?: Count;
}

/** The first hundred, and the user's own place, score and time. */
export interface LeagueRanking {
  race_time: Pick<Race, 'start_time' | 'end_time'>[];
  userorder?: Count;
  userscore?: Count;
  usetime?: Count;
  user100: RankedStudent[];
}

export const leagueRanking: Shape<LeagueRanking> = { race_time: [race], user100: [{}] };

export const wanExamPaper = post<'user_id' | 'subject_id' | 'paper_type'>(
  tikuRequest,
  '/app/ExamPaper/wanExamPaper',
).gives<{
  examdata?: QuestionSet;
}>({ examdata: questionSet });
export const viewWanExam = post<'subject_id' | 'paper_type' | 'user_id'>(
  tikuRequest,
  '/app/ExamPaper/viewWanExam',
).gives<{
  examdata?: QuestionSet;
}>({ examdata: questionSet });
export const getWanExamRanking = post<'subject_id' | 'paper_type' | 'user_id'>(
  tikuRequest,
  '/app/ExamPaper/getWanExamRanking',
).gives<LeagueRanking>(leagueRanking);
export const getWanRace = post<'major_id' | 'user_id'>(tikuRequest, '/app/ExamPaper/getWanRace').gives<{
  races: Race[];
  rules: string[];
}>({ races: [race], rules: [] });

// Synchronised tests

export const getChapters = get(tikuRequest, '/app/SyncTest/getChapters?subject_id={subject_id}').gives<
  { id: Id; chapter_name: string }[]
>([{ chapter_name: '' }]);
export const getTestAlias = get(tikuRequest, '/app/SyncTest/getTestAlias?subject_id={subject_id}').gives<
  { alias_id: Id; alias_name: string }[]
>([{}]);
/** First asks whether enough questions match (`status`, else `test_count` of them), then fetches the questions. */
export const syncTest = post<string>(tikuRequest, '/app/SyncTest/syncTest').gives<
  QuestionSet & { status?: boolean; test_count?: Count }
>({ ...questionSet });

// Question of the day

/**
 * Other than elsewhere, the material is in `question_desc`, the student's answer in `user_test_answer`, and `test_type`
 * is the question type's name. `test_tab` is above 0 once the answer was handed in.
 */
export interface DayQuestion extends Question {
  test_info_id: Id;
  every_date: string;
  question_desc?: string | null;
  test_tab: Count;
}

export const getChapterIdBySubject = post<'subject_id'>(
  tikuRequest,
  '/app/QuestionEveryDay/getChapterIdBySubject',
).gives<{
  id: Id;
}>({});
/** The questions of a month by day, YYYY-MM-DD. */
export const getQuestionList = post<'subject_id' | 'chapter_id' | 'user_id' | 'start_date' | 'end_date'>(
  tikuRequest,
  '/app/QuestionEveryDay/getQuestionList',
).gives<Record<string, DayQuestion>>({ '*': {} });

// Daily practice; the dates are days, YYYY-MM-DD

/** The days on which the student has signed in, in all and in a row. */
export interface SignedInDays {
  image_icon?: string;
  user_nicename?: string;
  clock_in_count?: Count;
  max_continuity_count?: Count;
}

/** `test_id` is the finished test of the day's set, which `chapter_id` holds. */
export interface PracticeToday {
  has_question: Count;
  has_done_test: Count;
  test_id?: Id;
  chapter_id?: Id;
  question_count?: Count;
  clock_in_user_count?: Count;
  clock_in_data?: SignedInDays;
}

export const practiceToday: Shape<PracticeToday> = { clock_in_data: {} };

/** `status` 1 not done, 2 done; `question_status` 1 a day without a set, 2 with one. */
export interface PracticeDay {
  date: string;
  status: Count;
  question_status: Count;
  done_count?: Count;
  total_count?: Count;
  test_id?: Id;
  chapter_id?: Id;
}

/** What the student may show to friends. */
export interface PracticeResult {
  date: string;
  clock_in_data?: SignedInDays;
  test_data?: { done_count?: Count; use_time?: string; right_rate?: Count };
}

export const practiceResult: Shape<PracticeResult> = { clock_in_data: {}, test_data: {} };

export const getEveryDayTodayIndex = get(
  tikuRequest,
  '/app/EveryDay/EveryDay/getTodayIndex?subject_id={subId}&user_id={userId}&date={date}',
).gives<PracticeToday>(practiceToday);
export const getEveryDayQuestionList = get(
  tikuRequest,
  '/app/EveryDay/EveryDay/getQuestionList?chapter_id={chapterId}&user_id={userId}&date={date}',
).gives<QuestionSet>(questionSet);
export const getEveryDayReTest = get(
  tikuRequest,
  '/app/EveryDay/EveryDay/reTest?test_id={testId}&user_id={userId}',
).gives<QuestionSet>(questionSet);
export const getEveryDayViewTest = get(
  tikuRequest,
  '/app/EveryDay/EveryDay/viewTest?test_id={testId}&user_id={userId}',
).gives<QuestionSet & TestSummary>({ ...questionSet, ...testSummary });
export const getEveryDayCalendar = get(
  tikuRequest,
  '/app/EveryDay/EveryDay/getCalendar?subject_id={subId}&user_id={userId}&start_date={startDate}&end_date={endDate}',
).gives<{ list: PracticeDay[]; clock_in_data?: SignedInDays }>({ list: [{}], clock_in_data: {} });
export const getEveryDayRank = get(
  tikuRequest,
  '/app/EveryDay/EveryDay/getRank?subject_id={subId}&user_id={userId}',
).gives<SignInRanking>(signInRanking);
export const getEveryDayShareData = get(
  tikuRequest,
  '/app/EveryDay/EveryDay/getShareData?subject_id={subId}&user_id={userId}&date={date}',
).gives<PracticeResult>(practiceResult);

/** A knowledge point of a lesson, which is known by `knowledge_id`, or of a daily practice, by `id`. */
export interface WeakPoint {
  id: Id;
  knowledge_id: Id;
  knowledge_name: string;
  lesson_name?: string | null;
  /** How important it is, from 0 to 5. */
  knwoledge_weight?: Count | null;
  /** Mastered, unless 0. */
  is_pass?: Count | null;
  question_count?: Count | null;
  knowledge_video?: string | null;
  knowledge_desc?: string | null;
}

/** What to practise after a daily practice or a lesson. */
export interface WeakPoints {
  knowledge_info: WeakPoint[];
  passCount?: Count;
  totalCount?: Count;
}

export const weakPoints: Shape<WeakPoints> = { knowledge_info: [{}] };

export const getEveryDayShortBoardKnowledge = get(
  tikuRequest,
  '/app/EveryDay/EveryDayShortBoard/knowledge?chaptertest_id={chaptertestId}&user_id={userId}',
).gives<WeakPoints>(weakPoints);
export const getEveryDayShortBoardTest = get(
  tikuRequest,
  '/app/EveryDay/EveryDayShortBoard/test?user_id={userId}&chaptertest_knowledge_id={chaptertestKnowledgeId}&test_count={testCount}',
).gives<QuestionSet>(questionSet);
export const getEveryDayShortBoardViewTest = get(
  tikuRequest,
  '/app/EveryDay/EveryDayShortBoard/viewTest?testid={testId}&user_id={userId}&chaptertest_knowledge_id={chaptertestKnowledgeId}',
).gives<QuestionSet & TestSummary>({ ...questionSet, ...testSummary });

// Lessons: homework, stage tests, fill-weakness, knowledge points, pop-up questions

export const homeWorkerTest = post<'user_id' | 'lesson_id' | 'testid'>(
  tikuRequest,
  '/app/HomeWorker/test',
).gives<QuestionSet>(questionSet);
export const homeWorkerViewTest = post<'lesson_id' | 'user_id' | 'testid'>(
  tikuRequest,
  '/app/HomeWorker/viewTest',
).gives<QuestionSet & TestSummary>({ ...questionSet, ...testSummary });
export const homeWorkerTestList = post<'lesson_id' | 'user_id' | 'test_number'>(
  tikuRequest,
  '/app/HomeWorker/testList',
).gives<{ testlist: TestSummary[] }>({ testlist: [testSummary] });
export const viewExamStagePaper = post<'user_id' | 'chapter_id' | 'paper_id' | 'examtest_id'>(
  tikuRequest,
  '/app/StageTest/examPaper',
).gives<QuestionSet>(questionSet);
export const viewExamStageTest = post<'subject_id' | 'examtest_id' | 'user_id'>(
  tikuRequest,
  '/app/StageTest/viewExam',
).gives<QuestionSet & { knowledge: PointResult[] }>({ ...questionSet, knowledge: [{}] });
export const knowledge = get(
  tikuRequest,
  '/app/ShortBoard/knowledge?lesson_id={lesson_id}&user_id={user_id}&lesson_name={lesson_name}',
).gives<WeakPoints>(weakPoints);
export const shortBoardChapterTest = get(
  tikuRequest,
  '/app/ShortBoard/test?lesson_knowledge_id={lesson_knowledge_id}&user_id={user_id}&test_count={test_count}',
).gives<QuestionSet>(questionSet);
export const shortBoardViewChapterTest = get(
  tikuRequest,
  '/app/ShortBoard/viewTest?lesson_knowledge_id={lesson_knowledge_id}&user_id={user_id}&testid={testid}',
).gives<QuestionSet & TestSummary>({ ...questionSet, ...testSummary });
export const lessonKnowledgeChapterAllTest = get(
  tikuRequest,
  '/app/LessonKnowledge/chapterAllTest?chapter_id={chapterId}&knowledge_id={knowledgeId}&user_id={userId}',
).gives<QuestionSet>(questionSet);
/** A question that comes up during a lesson. */
export interface QuizQuestion {
  id: Id;
  lesson_id: Id;
  /** When it comes up in the video, as HH:MM:SS; those of the same second come up together. */
  popup_time: string;
  test_type: Count;
  /** Rich texts, of which any may be missing; the options are plain. */
  test_desc?: string | null;
  test_title?: string | null;
  test_op1?: string | null;
  test_op2?: string | null;
  test_op3?: string | null;
  test_op4?: string | null;
  test_op5?: string | null;
  /** The right letters. */
  test_answer: string;
}

export const getCourseTestModal = get(tikuRequest, '/app/QuestionPopup/getPopupQuestion?lesson_id={lessonId}').gives<
  QuizQuestion[]
>([{ popup_time: '', test_answer: '' }]);

// Knowledge points and notes

export interface KnowledgePoint {
  id: Id;
  knowledge_name: string;
  /** The chapter's number, a blank, its name. */
  chapter_name: string;
  /** How difficult it is and how often it is examined, in marks. */
  level?: Count;
  exam_rate?: Count;
  /** Rich text. */
  knowledge_desc?: string | null;
  /** A clip of a lesson; the times are HH:MM:SS. */
  video_info?: { video_url?: string; start_time?: string; end_time?: string };
  /** The user's note on it. */
  content?: string | null;
}

export const knowledgePoint: Shape<KnowledgePoint> = { chapter_name: '', video_info: {} };

/** A note on a question or on a knowledge point. */
export interface Note {
  id: Id;
  content: string;
  update_time: string;
  /** What it is about, see `saveQuestionNote`. */
  relation_id: Id;
  qid?: Id;
  /** Rich text; empty where it is about a knowledge point. */
  test_title: string;
  source_id?: Id;
  knowledge_id?: Id;
  knowledge_name?: string | null;
}

export interface NotePage {
  question_note: Note[];
  total_count: Count;
  page_count: Count;
}

export const notePage: Shape<NotePage> = { question_note: [{ test_title: '' }] };

export const getKnowledgeDetail = get(
  tikuRequest,
  '/app/Intelligent/getKnowledgeDetail?question_id={questionId}&user_id={userId}',
).gives<KnowledgePoint[]>([knowledgePoint]);
/** Pages count from 1. */
export const MyNoteGetQuestionList = get(
  tikuRequest,
  '/app/Intelligent/MyNote/getQuestionList?subject_id={subjectId}&user_id={userId}&page_num={pageNum}',
).gives<NotePage>(notePage);
export const MyNoteGetQuestionDetail = get(
  tikuRequest,
  '/app/Intelligent/MyNote/getQuestionDetail?note_id={noteId}&user_id={userId}&question_id={questionId}',
).gives<{ detail_data?: Question }>({ detail_data: {} });
export const MyNoteGetKnowledgeList = get(
  tikuRequest,
  '/app/Intelligent/MyNote/getKnowledgeList?subject_id={subjectId}&user_id={userId}&page_num={pageNum}',
).gives<NotePage>(notePage);
export const MyNoteGetKnowledgeDetail = get(
  tikuRequest,
  '/app/Intelligent/MyNote/getKnowledgeDetail?note_id={noteId}&user_id={userId}&knowledge_id={knowledgeId}',
).gives<{ detail_data?: KnowledgePoint }>({ detail_data: knowledgePoint });

// Wrong-question book

/** An entry has a sub-type or, on the tab of the user's tags, a tag. */
export interface ErrorBookTab {
  type_id: Id;
  type_name: string;
  tag: { sub_type_id?: Id; sub_type_name: string; count?: Count; id?: Id; tag_name: string }[];
}

export const errorBookTab: Shape<ErrorBookTab> = { tag: [{ sub_type_name: '', tag_name: '' }] };

interface ErrorBookTabs {
  tag_title: ErrorBookTab[];
  /** `times` right answers remove a question, 100000 meaning never; `show_knowledge` 1 is shown. */
  user_setting?: { times?: Count; show_knowledge?: Count };
}

export const errorBookTabs: Shape<ErrorBookTabs> = { tag_title: [errorBookTab], user_setting: {} };

/** Questions to look at again: those of a chapter or of some papers, and what they can be divided into. */
export interface ReviewGroup {
  chapter_id?: Id;
  chapter_name?: string;
  paper_id?: Id;
  paper_name?: string;
  q_count?: Count;
  /** Stands in for `q_count`. */
  count?: Count;
  /** As they are sent: a group without such a list is opened otherwise than one whose list is empty. See `partsOf`, beside the cards. */
  knowledge_list?: unknown;
  section_list?: unknown;
  paper_list?: unknown;
}

export interface ErrorBookPage {
  commen: ReviewGroup[];
  paper: ReviewGroup[];
  /** How many were missed lately, and in all. */
  pop?: { new_add: Count; total_add: Count };
}

export const errorBookPage: Shape<ErrorBookPage> = { commen: [{}], paper: [{}], pop: {} };

export const myErrorGetTagTitle = get(
  tikuRequest,
  '/app/Intelligent/MyError/getTagTitleV42?subject_id={subId}&user_id={userId}',
).gives<ErrorBookTabs>(errorBookTabs);

const tagBySubType = get(
  tikuRequest,
  '/app/Intelligent/MyError/getTagV42?subject_id={subId}&user_id={userId}&type_id={typeId}&sub_type_id={subTypeId}',
).gives<ErrorBookPage>(errorBookPage);
const tagById = get(
  tikuRequest,
  '/app/Intelligent/MyError/getTagV42?subject_id={subId}&user_id={userId}&type_id={typeId}&tag_id={tagId}',
).gives<ErrorBookPage>(errorBookPage);

/** A tab is named by its sub-type or, where it has none, by its tag. */
export const myErrorGetTag = (tab: { subId: Id; userId: Id; typeId: Id; subTypeId?: Id; tagId?: Id }) =>
  tab.tagId ? tagById({ ...tab, tagId: tab.tagId }) : tagBySubType({ ...tab, subTypeId: tab.subTypeId });

export const myErrorGetErrorQuestionList = get(
  tikuRequest,
  '/app/Intelligent/MyError/getErrorQuestionListV41?subject_id={subId}&user_id={userId}&type_id={typeId}&sub_type_id={subTypeId}&chapter_id={chapterId}&knowledge_id={knowledgeId}&paper_id={paperId}&section_id={sectionId}&tag_id={tagId}',
).gives<QuestionGroup[]>([questionGroup]);
export const myErrorGetKnowledgeDetail = get(
  tikuRequest,
  '/app/Intelligent/MyError/getKnowledgeDetail?subject_id={subId}&user_id={userId}&knowledge_id={knowledgeId}',
).gives<KnowledgePoint>(knowledgePoint);
export const myErrorGetSimilar = get(
  tikuRequest,
  '/app/Intelligent/MyError/getSimilar?user_id={userId}&question_id={questionId}',
).gives<QuestionGroup[]>([questionGroup]);

// Collected questions

export const getMyCollectList = get(
  tikuRequest,
  '/app/Intelligent/MyCollect/getCollectListV41?subject_id={subId}&user_id={userId}',
).gives<{ commen: ReviewGroup[]; paper: ReviewGroup[] }>({ commen: [{}], paper: [{}] });
export const getMyCollectQuestionList = get(
  tikuRequest,
  '/app/Intelligent/MyCollect/getQuestionListV41?subject_id={subId}&user_id={userId}&chapter_id={chapterId}&paper_id={paperId}&section_id={sectionId}',
).gives<QuestionGroup[]>([questionGroup]);

// Reports

/** What some study came to; any of the figures may be missing. */
export interface StudySummary {
  learn_data?: {
    learn_time_second?: Count;
    new_knowledge_count?: Count;
    new_total_count?: Count;
    new_right_rate?: Count;
  };
  error_data?: { total?: Count; twice?: Count; above_twice?: Count };
}

export const studySummary: Shape<StudySummary> = { learn_data: {}, error_data: {} };
/** What a period of chapter practice came to. */
export interface PeriodSummary extends StudySummary {
  user_info?: { avater?: string; nick_name?: string; time?: string };
}

export const periodSummary: Shape<PeriodSummary> = { ...studySummary, user_info: {} };

export const chapterReportPeriodReport = get(
  tikuRequest,
  '/app/Intelligent/ChapterReport/getPeriodReport?subject_id={subjectId}&user_id={userId}&end_time={endTime}',
).gives<PeriodSummary>(periodSummary);
/** How a subject's knowledge points go, in numbers and in per cent. */
export interface KnowledgeShares {
  does_count?: Count;
  not_master_count?: Count;
  not_does_count?: Count;
  not_master_rate?: Count;
  master_rate?: Count;
  not_does_rate?: Count;
  toatal_knowledge_count?: Count;
}

/** What all chapter practice in a subject came to. */
export interface PracticeReport extends Pick<PeriodSummary, 'user_info'> {
  total_time_second?: Count;
  knowledge_data?: KnowledgeShares;
  /** Chapter tests: all, those with an accuracy above 60 %, and bars by their accuracy. */
  test_data?: { total?: Count; above_60?: Count; detail: { key: string; count: Count }[] };
}

export const practiceReport: Shape<PracticeReport> = {
  user_info: {},
  knowledge_data: {},
  test_data: { detail: [{ key: '' }] },
};

export const chapterReportGetReport = get(
  tikuRequest,
  '/app/Intelligent/ChapterReport/getReport?subject_id={subjectId}&user_id={userId}',
).gives<PracticeReport>(practiceReport);

/** Minutes of study and of lessons, and numbers of questions. */
interface PeriodFigures {
  today_study_time?: Count;
  today_time?: Count;
  today_error_count?: Count;
  today_count?: Count;
}

export interface StudyFigures {
  details_data: { listen_date: string; study_time: Count; listen_time: Count }[];
  /** Today, and the exam season. */
  stat_data?: PeriodFigures;
  all_data?: PeriodFigures;
  [field: string]: unknown;
}

export const studyFigures: Shape<StudyFigures> = { details_data: [{}], stat_data: {}, all_data: {} };

export const courseIndexGetIndexStat = get(
  tikuRequest,
  '/app/CourseIndex/getIndexStat?subject_id={subjectId}&user_id={userId}',
).gives<StudyFigures>(studyFigures);
export const getCourseIndexStat = get(
  tikuRequest,
  '/app/CourseIndex/getIndexStat?subject_id={subId}&user_id={userId}',
).gives<StudyFigures>(studyFigures);
/** The figures of an exam season; times are in seconds. */
export interface SeasonFigures {
  /** Null, also as a text, where there are scores in place of it. */
  learned_knowledge_count?: Count | null;
  test_average_score?: Count;
  right_rate?: Count;
  total_listen_time?: Count;
  total_learn_time?: Count;
  question_done_count?: Count;
}

export interface Suggestion {
  title: string;
  subTitle?: string;
  content?: string;
  /** It has a button. */
  visible?: Flag;
  buttonText?: string;
  jumpType?: Id;
}

export const getCourseIndexCapabilityForStudyReport = get(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/getCapabilityForStudyReport?subject_id={subId}&user_id={userId}',
).gives<{ personal?: SeasonFigures; suggestion: Suggestion[] }>({ personal: {}, suggestion: [{}] });

// Study tasks

export const getUserTaskTaskList = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getTaskList?subject_id={subId}&user_id={userId}&task_date={taskDate}',
).gives<TaskDay>(taskDay);
export const getSelfTaskInfo = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getSelfTaskInfo?subject_id={subId}&user_id={userId}',
).gives<SelfTaskInfo>(selfTaskInfo);
export const getUserTaskRank = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getRank?subject_id={subId}&user_id={userId}',
).gives<SignInRanking>(signInRanking);
export const getUserTaskBaseChapterTestTask = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getBaseChapterTestTask?task_id={taskId}&user_id={userId}',
).gives<QuestionSet>(questionSet);
export const getUserTaskBaseChapterKnowledgeTestTask = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getBaseChapterKnowledgeTestTask?task_id={taskId}&user_id={userId}',
).gives<QuestionSet>(questionSet);
export const getUserTaskOffenErrorAndConsolidateTask = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getOffenErrorAndConsolidateTask?task_id={taskId}&user_id={userId}',
).gives<{ question_list: Question[] }>({ question_list: [{}] });
export const getUserTaskPaperTask = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getPaperTask?task_id={taskId}&user_id={userId}',
).gives<QuestionSet>(questionSet);
export const getUserTaskCalendar = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getCalendar?subject_id={subId}&user_id={userId}&start_date={startDate}&end_date={endDate}',
).gives<TaskMonth>(taskMonth);
/** How much of something is done. */
export interface TaskProgress {
  done: Count;
  total: Count;
  /** In per cent. */
  rate: Count;
}
/** How the student's own task goes; what it has none of is missing. */
export interface TaskReport {
  task_name?: string;
  clock_in_data?: TaskProgress;
  knowledge_data?: TaskProgress;
  base_chapter_data?: TaskProgress;
  exam_test_data?: TaskProgress;
  zhenti_data?: TaskProgress;
  yati_data?: TaskProgress;
  /** By day. */
  statistics?: {
    done_count: { task_date: string; done_count: Count }[];
    rate: { task_date: string; rate: Count }[];
  };
}

export const taskReport: Shape<TaskReport> = {
  clock_in_data: {},
  knowledge_data: {},
  base_chapter_data: {},
  exam_test_data: {},
  zhenti_data: {},
  yati_data: {},
  statistics: { done_count: [{ task_date: '' }], rate: [{ task_date: '' }] },
};
export const getUserTaskReport = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getReport?subject_id={subId}&user_id={userId}',
).gives<TaskReport>(taskReport);
export const getUserTaskDesc = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getTaskDesc?subject_id={subId}&user_id={userId}',
).gives<TaskPlan>(taskPlan);
export const getUserTaskErrorQuestionTask = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getErrorQuestionTask?task_id={taskId}&user_id={userId}',
).gives<{ question_list: Question[] }>({ question_list: [{}] });
export const getUserTaskSimilarQuestionTask = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getSimilarQuestionTask?task_id={taskId}&user_id={userId}',
).gives<{ question_list: Question[] }>({ question_list: [{}] });
export const getUserTaskKnowledgeReport = get(
  tikuRequest,
  '/app/Intelligent/UserTask/getKnowledgeReport?task_id={taskId}&user_id={userId}',
).gives<StudySummary & { knowledge_rate: { knowledge_id: Id; knowledge_name: string; rate: Count }[] }>({
  ...studySummary,
  knowledge_rate: [{}],
});
export const getUserTaskPreGetTask = get(
  tikuRequest,
  '/app/Intelligent/UserTask/preGetTask?subject_id={subId}&user_id={userId}&task_date={taskDate}',
).gives<{ not_done_task_count: Count }>({});

// Intelligent atlas

export interface AtlasSuggestion {
  title: string;
  content: string;
  /** 1 leads to the special practice, 3 to a new task, 2 nowhere. */
  type: Count;
}

/** How a student does, or the school's students on average. */
export interface Capability {
  /** In seconds. */
  total_learn_time?: Count | null;
  test_average_score?: Count | null;
  question_note_count?: Count | null;
  knowledge_note_count?: Count | null;
  learned_knowledge_count?: Count | null;
  /** In per cent. */
  right_rate?: Count | null;
  question_done_count?: Count | null;
}

export interface ErrorAnalysis {
  suggestion: AtlasSuggestion[];
  /** Rates are in per cent. */
  level_distribution: { level_name: string; rate: Count }[];
  type_distribution: { type_name: string; q_count: Count }[];
  tag_distribution?: {
    user_tag: { tag_name: string; rate: Count }[];
    sys_tag: { label_name: string; rate: Count }[];
  };
}

export const errorAnalysis: Shape<ErrorAnalysis> = {
  suggestion: [{}],
  level_distribution: [{ level_name: '' }],
  type_distribution: [{ type_name: '' }],
  tag_distribution: { user_tag: [{}], sys_tag: [{}] },
};

export const getCapability = get(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/getCapability?subject_id={subId}&user_id={userId}',
).gives<{ suggestion: AtlasSuggestion[]; personal?: Capability; average?: Capability }>({
  suggestion: [{}],
  personal: {},
  average: {},
});
export const getErrorAnalysis = get(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/getErrorAnalysis?subject_id={subId}&user_id={userId}',
).gives<ErrorAnalysis>(errorAnalysis);

/** How many knowledge points of a chapter the student masters, doesn't master and hasn't studied. */
export interface ChapterKnowledge {
  chapter_id: Id;
  chapter_name: string;
  master_count: Count;
  not_master_count: Count;
  not_does_count: Count;
}

/** There are weak points when `has_knowledge` is 1. */
export const getWeakPoint = get(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/getWeakPoint?subject_id={subId}&user_id={userId}',
).gives<{ has_knowledge?: Count; chapter_knowledge: ChapterKnowledge[] }>({ chapter_knowledge: [{}] });

export interface Prediction {
  /** 1 when there is a prediction; else `notice_msg` says why not. */
  status: Count;
  predict_score?: Count | null;
  content?: string;
  /** How much more than last time, and of how many students more, in per cent. */
  up_rate?: Count;
  beat_rate?: Count;
  notice_msg?: string;
}

export const getPredictScore = get(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/getPredictScore?subject_id={subId}&user_id={userId}',
).gives<Prediction>({});
export const getKnowledgeQuestion = get(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/getKnowledgeQuestion?subject_id={subId}&user_id={userId}&chapter_id={chapterId}',
).gives<QuestionSet>(questionSet);

// Exam countdown

/** `subject_id` takes the id of the major. */
export const getContent = post<'subject_id'>(tikuRequest, '/app/CountDown/getContent').gives<{
  content: string;
  days_left: Count;
}>({});
