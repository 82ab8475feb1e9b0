import { answerRequest, courseRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import type { AdvJumpItem } from './adverts';
import { get, post } from './build';
import type { Count, Flag, Id } from './records';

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

const entry: Shape<MarketingCard> = { data: {} };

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

/** Serves both forms of the list. */
const stageLessons: Shape<StageLessons> = {
  prediction: { start_time: '' },
  coursedetails: [{ ...entry, lesson: [entry] }],
};

/** `id` is the user's; `client_id` 2 is iOS, 1 Android. */
export const newGetCourseLesson = get(
  courseRequest,
  '/app/v5/getCourseLesson?course_id={course_id}&id={id}&stage_id={stage_id}&subject_id={subject_id}&major_id={major_id}&client_id={client_id}',
).gives<StageLessons>(stageLessons);

/** The mini program of the teacher who guides the students of a major. */
export interface LearningGuide {
  major_id: Id;
  /** Its user name, its type and a page in it, joined by ",". */
  mini_link: string;
}

export const learningGuide: Shape<LearningGuide> = { mini_link: '' };

/** What a lesson's page tells about it. */
export interface LessonDetail {
  name: string;
  /** Dates and times. */
  start_time: string;
  end_time: string;
  teacher?: { id: Id; teacher_name: string; face_url?: string | null; content?: string | null };
  learn_guide_teacher_all: LearningGuide[];
}

export const lessonDetail: Shape<LessonDetail> = { teacher: {}, learn_guide_teacher_all: [learningGuide] };

/** `isPublic` 1 for a public lesson, 0 for a lesson of a course. */
export const getLessonDetailVideo = get(
  answerRequest,
  '/course/app/lessonDetail/getVideo?lesson_id={lessonId}&is_public={isPublic}',
).gives<LessonDetail>(lessonDetail);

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
export const getCheckDownloadPermission = get(
  answerRequest,
  '/course/app/v5/checkDownloadPermission?id={userId}&major_id={majorId}&subject_id={subjectId}&course_id={courseId}',
).gives<{ permission?: Flag }>({});
