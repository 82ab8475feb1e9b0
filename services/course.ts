import { courseRequest } from '../core/requests';
import { get, post } from './build';
import type { Count, HelperVideo, Id, Outcome } from './records';

// Learning centre

/** `year_list` are the years shown, `current_year` the one to open first. */
export const getCourseYear = get(
  courseRequest,
  '/app/v5/getYear?id={user_id}&major_id={major_id}&subject_id={subject_id}',
)<{ year_list?: Count[]; current_year?: Count }>;
/** The courses of a year; `view_record` is the lesson viewed last, if any. */
export const getCourseStructure = get(
  courseRequest,
  '/app/v5/getStructure?id={user_id}&major_id={major_id}&subject_id={subject_id}&year_name={year_name}',
);
export const getCourseStage = get(
  courseRequest,
  '/app/v5/getStage?id={user_id}&course_id={course_id}&shift_id={shift_id}&major_id={major_id}&subject_id={subject_id}',
);
/** `id` is the user's; `client_id` 2 is iOS, 1 Android. */
export const newGetCourseLesson = get(
  courseRequest,
  '/app/v5/getCourseLesson?course_id={course_id}&id={id}&stage_id={stage_id}&subject_id={subject_id}&major_id={major_id}&client_id={client_id}',
);
export const getCourseSelect = get(
  courseRequest,
  '/app/v2/adjust/getSelect?id={id}&major_id={major_id}&subject_id={subject_id}',
);
export const courseAdjustIndex = get(
  courseRequest,
  '/app/adjust/index?id={id}&major_id={major_id}&subject_id={subject_id}',
);
/** Pictures by major. `id` is the user's. */
export const getTimeTable = get(courseRequest, '/app/adjust/getTimeTable?id={id}')<
  { major_id: Id; major_name: string; timetable: { course_name: string; timetable_url?: string | null }[] }[]
>;
export const getPreschoolGuide = get(courseRequest, '/app/v4/getGuide')<{
  title: string;
  video_url: string;
  desc: string;
}>;
export const getHelperData = get(courseRequest, '/app/v4/getHelper?major_id={majorId}')<HelperVideo[]>;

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
)<KnowledgePoint[]>;
export const courseAppraiseGetList = get(
  courseRequest,
  '/app/courseAppraise/getListNew?id={userId}&course_id={courseId}',
);

// Lessons and records

export interface CourseStructure {
  courses: {
    course_id: Id;
    year_info: { major_year: Count; [field: string]: unknown }[];
    sub_course: SubCourse | SubCourse[];
    [field: string]: unknown;
  }[];
  [field: string]: unknown;
}

interface SubCourse {
  courseshift: { curlession?: unknown; [field: string]: unknown }[];
  [field: string]: unknown;
}

/** `id` is the user's. */
export const getAllShift = post<'major_id' | 'subject_id' | 'id'>(courseRequest, '/app/Course/getAllShift')<{
  subjectinfo?: CourseStructure;
}>;
export const getLessonsByCourses = post<'course_id'>(courseRequest, '/app/Course/getLessonsByCourse')<{
  lessons?: { start_time: string; [field: string]: unknown }[];
}>;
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
)<LiveCloudAccess>;
export const newAdjustSaveRecord = post<
  'shift_id' | 'user_id' | 'subject_id' | 'stage_id' | 'lesson_id' | 'lesson_name' | 'course_id'
>(courseRequest, '/app/v5/saveRecord')<Outcome & { message?: string }>;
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
export const GeteachBlessing = post<'page' | 'teacher_id' | 'user_id'>(courseRequest, '/app/Teacher/getTeacherBless')<
  Blessing[]
>;
export const GetTeachInfo = post<string>(courseRequest, '/app/Teacher/getTeacherInfo');
export const GetsendingBlessing = post<string>(courseRequest, '/app/Teacher/addTeacherBless');
