import { courseRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import type { AdvJumpItem } from './adverts';
import { get, post } from './build';
import type { Count, Flag, HelperVideo, Id, Outcome } from './records';

// Learning centre

/** `year_list` are the years shown, `current_year` the one to open first. */
export const getCourseYear = get(
  courseRequest,
  '/app/v5/getYear?id={user_id}&major_id={major_id}&subject_id={subject_id}',
).gives<{ year_list: Count[]; current_year?: Count }>({ year_list: [] });
/** What is read of a lesson of a course to play it. */
export interface CourseLesson {
  id: Id;
  lesson_name: string;
  /** "0" a recorded lesson, 100 one in the live cloud. */
  ishuantuo: Id;
  /** Local dates and times. */
  start_time: string;
  end_time: string;
  teacher_name: string;
  real_teacher_id?: Id;
  /** Seconds watched. */
  play_time?: Count | null;
  /** Of a recorded lesson. */
  video_url?: string | null;
  handout_url?: string | null;
  /** The live room, and whether it belongs to the new live service. */
  classroom_id?: Id;
  is_new_live?: Flag;
  /** Whether something is asked on leaving, and in the middle. */
  show_popup?: Flag;
  show_que_popup?: Flag;
}

/** A part of a shift with lessons of its own. */
export interface CourseStage {
  id: Id;
  stage_name: string;
  /** The shift that holds it at the school, not the chosen one. */
  shift_id: Id;
  major_id: Id;
  subject_id: Id;
  teacher_info?: { teacher_name?: string | null; face_url?: string | null };
  is_live: Flag;
  can_download?: Flag;
  /** 0 not begun, 1 under way, 2 complete. */
  current_update_status: Id;
  ready_start_lesson?: { lesson_name?: string | null };
  /** 1 a lesson is live now, 2 the lesson that the student had last, 3 neither. */
  current_notice_type?: Id | null;
  current_notice_message?: { lesson_name?: string | null };
}

export interface CourseShift {
  id: Id;
  /** The shift's name. */
  course_name: string;
  allow_mobile?: Id | null;
  is_new?: Count | null;
}

/** What a course is shared with. */
export interface CourseShare {
  title?: string;
  content: string;
  image_url: string;
  share_url: string;
}

/** A course of the student. */
export interface Course {
  id: Id;
  course_name: string;
  soft_id: Id;
  soft_name: string;
  is_new_add?: Flag;
  /** Its introduction, and whether that is shown before the student first enters it. */
  course_desc?: string | null;
  video_url?: string | null;
  show_pop_flag?: Flag;
  allow_appraise?: Flag;
  course_share?: CourseShare;
  shift_info: CourseShift[];
  /** Of the first shift. */
  stage_info: CourseStage[];
}

/** The lesson that the student had last. */
export interface ViewRecord extends CourseLesson {
  course_id: Id;
  course_name: string;
  shift_id: Id;
  shift_name: string;
  old_shift_id: Id;
  stage_id: Id;
  stage_name: string;
  subject_id: Id;
}

const stage: Shape<CourseStage> = { teacher_info: {}, ready_start_lesson: {}, current_notice_message: {} };
const course: Shape<Course> = { course_share: {}, shift_info: [{}], stage_info: [stage] };

/** The courses of a year; `view_record` is the lesson viewed last, if any. */
export const getCourseStructure = get(
  courseRequest,
  '/app/v5/getStructure?id={user_id}&major_id={major_id}&subject_id={subject_id}&year_name={year_name}',
).gives<{ course_info: Course[]; view_record?: ViewRecord }>({
  course_info: [course],
  view_record: { lesson_name: '', shift_name: '', stage_name: '' },
});
export const getCourseStage = get(
  courseRequest,
  '/app/v5/getStage?id={user_id}&course_id={course_id}&shift_id={shift_id}&major_id={major_id}&subject_id={subject_id}',
).gives<CourseStage[]>([stage]);
/** A lesson, as the list of its stage has it. The handout of an office lesson is its slides' video. */
export interface Lesson extends CourseLesson {
  type: 1 | '1';
  /** In a list with chapters. */
  chapter_id?: Id;
  has_learned?: Flag;
  /** Of an office lesson, its spreadsheets. */
  courseware_url?: string | null;
  /** The preview. */
  guide_url?: string | null;

  has_home_worker?: Flag;
  show_home_worker?: Flag;
  has_home_work_privilege?: Flag;
  /** The homework that was handed in last. */
  last_test_id?: Id | null;
  right_count?: Count;
  total_count?: Count;
  has_homework_test_over?: Count;
  /** The weak points that the homework can show. */
  has_knowledge?: Count;
  short_board_right?: Count;
  short_board_total?: Count;
}

export interface MarketingCard {
  card_type: 2 | '2';
  title: string;
  subtitle: string;
  button_title: string;
  /** The advert. */
  relation_id: Id;
  soft_name: string;
  data?: AdvJumpItem;
}

export interface StageTest {
  paper_name: string;
  /** 0: not taken. Missing: taken. */
  has_done?: Flag;
  /** 0.6 is 60 %. */
  right_rate?: Count | null;
  /** "1": scored by points, not by the share of right answers. */
  result_model?: string;
  exam_test_id?: Id;
  /** The paper and its group. */
  relation_id: Id;
  paper_chapter: Id;
}

export type LessonEntry = Lesson | MarketingCard | StageTest;

export interface LessonChapter {
  id: Id;
  stage_name: string;
  lesson: LessonEntry[];
}

/** What the school lists for a stage. */
export type StageLessons = {
  /** Where the student stopped. */
  last_chapter_id?: Id | null;
  last_lesson_id?: Id | null;
  /** The next live lesson. */
  prediction?: Lesson;
  show_subscribe?: Flag;
  subscribe_status?: Flag;
} & ({ ischapterlist: true; coursedetails: LessonChapter[] } | { ischapterlist?: false; coursedetails: LessonEntry[] });

const entry: Shape<MarketingCard> = { data: {} };
/** Serves both forms of the list. */
const stageLessons: Shape<StageLessons> = {
  prediction: { start_time: '' },
  coursedetails: [{ ...entry, lesson: [entry] }],
};

export interface Evaluation {
  image_icon?: string;
  user_nicename: string;
  /** Stars. */
  score: Count;
  create_time: string;
  content: string;
  image_url: string[];
}

export interface Evaluations {
  appraise_list: Evaluation[];
  appraise_count?: Count;
}

const evaluations: Shape<Evaluations> = { appraise_list: [{ image_url: [] }] };

/** `id` is the user's; `client_id` 2 is iOS, 1 Android. */
export const newGetCourseLesson = get(
  courseRequest,
  '/app/v5/getCourseLesson?course_id={course_id}&id={id}&stage_id={stage_id}&subject_id={subject_id}&major_id={major_id}&client_id={client_id}',
).gives<StageLessons>(stageLessons);
export const getCourseSelect = get(
  courseRequest,
  '/app/v2/adjust/getSelect?id={id}&major_id={major_id}&subject_id={subject_id}',
);
export const courseAdjustIndex = get(
  courseRequest,
  '/app/adjust/index?id={id}&major_id={major_id}&subject_id={subject_id}',
);
/** Pictures by major. `id` is the user's. */
export const getTimeTable = get(courseRequest, '/app/adjust/getTimeTable?id={id}').gives<
  { major_id: Id; major_name: string; timetable: { course_name: string; timetable_url?: string | null }[] }[]
>([{ timetable: [{}] }]);
export const getPreschoolGuide = get(courseRequest, '/app/v4/getGuide').gives<{
  title: string;
  video_url: string;
  desc: string;
}>({ desc: '' });
export const getHelperData = get(courseRequest, '/app/v4/getHelper?major_id={majorId}').gives<HelperVideo[]>([{}]);

/** A knowledge point of a lesson. */
export interface KnowledgePoint {
  chapter_id: Id;
  knowledge_id: Id;
  knowledge_name: string;
  /** Where it stands in the video, as HH:MM:SS; empty where that isn't known. */
  start_time?: string | null;
  end_time?: string | null;
  /** In seconds. */
  duration?: Count | null;
  /** Its questions, and those answered. */
  total_count?: Count | null;
  done_count?: Count | null;
  /** How difficult it is, how often it is examined, and how important it is. */
  level?: Count | null;
  exam_rate?: Count | null;
  knowledge_weight?: Count | null;
}

export const lessonKnowledgeGetById = get(
  courseRequest,
  '/app/lessonKnowledge/getById?lesson_id={lessonId}&id={userId}',
).gives<KnowledgePoint[]>([{}]);
export const courseAppraiseGetList = get(
  courseRequest,
  '/app/courseAppraise/getListNew?id={userId}&course_id={courseId}',
).gives<Evaluations>(evaluations);

// Lessons and records

export interface CourseStructure {
  courses: {
    course_id: Id;
    year_info: { major_year: Count; [field: string]: unknown }[];
    sub_course: unknown;
    [field: string]: unknown;
  }[];
  [field: string]: unknown;
}

export const courseStructure: Shape<CourseStructure> = { courses: [{ year_info: [{}] }] };

/** `id` is the user's. */
export const getAllShift = post<'major_id' | 'subject_id' | 'id'>(courseRequest, '/app/Course/getAllShift').gives<{
  subjectinfo?: CourseStructure;
}>({ subjectinfo: courseStructure });
export const getLessonsByCourses = post<'course_id'>(courseRequest, '/app/Course/getLessonsByCourse').gives<{
  lessons: { start_time: string; [field: string]: unknown }[];
}>({ lessons: [{}] });
export interface LiveCloudAccess {
  /** Of a recording. */
  video_url?: string;
  /** Of a live room. */
  liveUrl?: string;
  /** The lesson's name: of a course, of a public or special lesson. */
  lesson_name?: string;
  course_name?: string;
  download_url?: string;
}

/** `role` is "user"; `playback` "pd" asks for the replay. */
export const getPublicLiveCloudUserAccess = post<'id' | 'nickname' | 'role' | 'course_id' | 'avatar' | 'playback?'>(
  courseRequest,
  '/app/Course/getPublicLiveCloudUserAccess',
).gives<LiveCloudAccess>({});
export const newAdjustSaveRecord = post<
  'shift_id' | 'user_id' | 'subject_id' | 'stage_id' | 'lesson_id' | 'lesson_name' | 'course_id'
>(courseRequest, '/app/v5/saveRecord').gives<Outcome & { message?: string }>({});
/** The course's introduction was shown. */
export const newCourseSavePop = post<'course_id' | 'user_id'>(courseRequest, '/app/v5/savePop');

/** What was watched of a lesson video, in seconds. */
export interface PlayRecord {
  user_id: Id | undefined;
  subject_id: Id | null;
  course_id?: Id;
  shift_id?: Id;
  stage_id?: Id;
  lesson_id: Id;
  lesson_name: string;
  play_time: number;
  total_time: number;
  start_time: string;
}

/** `save` is a list of one `PlayRecord`. */
export const saveRecord = post<'save'>(courseRequest, '/app/VideoPlayRecord/saveRecord');
export const GetFCourse = post<string>(courseRequest, '/app/Course/getFCourse');
export const GetFCourseWithChapter = post<string>(courseRequest, '/app/Course/getFCourseWithChapter');
export const GetLessonByCurShift = post<string>(courseRequest, '/app/Course/getLessonByCurShift');
export const GetCourseBySubject = post<string>(courseRequest, '/app/Course/getCourseBySubject');
export const getCourseLesson = post<string>(courseRequest, '/app/Course/getCourseLesson');
export const newSaveRecord = post<string>(courseRequest, '/app/NewPlaybackRecord/saveRecord');
export const courseAppraiseAdd = post<string>(courseRequest, '/app/courseAppraise/add');

// Teacher pages

/** What a student wishes a teacher. */
export interface Blessing {
  id: Id;
  image_icon?: string;
  user_nicename?: string;
  create_time?: string;
  /** "0": marked with a flame. */
  istop?: string;
  content?: string;
}

/** Pages count from 1. */
export const GeteachBlessing = post<'page' | 'teacher_id' | 'user_id'>(
  courseRequest,
  '/app/Teacher/getTeacherBless',
).gives<Blessing[]>([{}]);
export const GetTeachInfo = post<string>(courseRequest, '/app/Teacher/getTeacherInfo');
export const GetsendingBlessing = post<string>(courseRequest, '/app/Teacher/addTeacherBless');
