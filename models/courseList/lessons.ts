import { appConfig } from '../../core/settings';
import type { Count, Flag, Id } from '../../services/records';
import { sameId } from '../ids';
import type { CourseListState } from './state';

export interface FreeLesson {
  video_url: string;
  lesson_name: string;
  [field: string]: unknown;
}

export interface FreeChapter {
  chapter_id: Id;
  sort_id: Count;
  coursedetails: FreeLesson[];
  [field: string]: unknown;
}

/** A course with its free lessons: each stage holds a course, and that course its chapters or its lessons. */
export interface FreeCourse {
  havefreecoures?: Flag;
  freecourse: {
    id: Id;
    shift_name: string;
    freecourse: { ischapterlist?: boolean; coursedetails: FreeChapter[] | FreeLesson[] }[];
  }[];
}

/** The lesson to play: one of a chapter, or one of a plain list. */
export type LessonPlace = { ischapter: true; findex: number; cindex: number } | { ischapter: false; index: number };

/** A lesson file may be played or fetched only with the school's token behind its address. */
export const authorised = (videoUrl: string) =>
  `${videoUrl}${videoUrl.includes('?') ? '&' : '?'}service=VideoAuth.checkVideo&videotoken=${appConfig.videoToken}`;

/** The chapters in order, each lesson knowing its place, and the chapter at `opened` unfolded. */
const arrange = (chapters: FreeChapter[], opened: number): FreeChapter[] =>
  chapters
    .map((chapter, findex) => {
      const isOpened = sameId(chapter.chapter_id, chapters[opened]?.chapter_id);
      const coursedetails = chapter.coursedetails.map((lesson, cindex) => ({
        ...lesson,
        findex,
        cindex,
        isShow: isOpened,
      }));
      return { ...chapter, coursedetails, data: coursedetails, isChildShow: isOpened };
    })
    .sort((one, other) => Number(one.sort_id) - Number(other.sort_id));

const toPlay = (lesson: FreeLesson | undefined, father: number, child: number | '') =>
  lesson && { currentObj: { father, child, url: authorised(lesson.video_url), title: lesson.lesson_name } };

type Changes = Partial<CourseListState>;

/** The lessons of a stage's free course and the one to play. */
export function lessonsToPlay(lessons: FreeChapter[] | FreeLesson[], place: LessonPlace): Changes {
  if (!place.ischapter) {
    return { ...toPlay((lessons as FreeLesson[])[place.index], place.index, ''), courseList: lessons };
  }
  const chapters = arrange(lessons as FreeChapter[], place.findex);
  const lesson = chapters[place.findex]?.coursedetails[place.cindex];
  return { ...toPlay(lesson, place.findex, place.cindex), courseList: chapters };
}

/** The lessons of a stage's free course, and once more without their chapters. */
export function lessonsToFetch({
  ischapterlist,
  coursedetails,
}: FreeCourse['freecourse'][0]['freecourse'][0]): Changes {
  const lessons = ischapterlist
    ? (coursedetails as FreeChapter[]).flatMap((chapter) => chapter.coursedetails)
    : coursedetails;
  return { courseList: coursedetails, noChapterCourseData: lessons };
}
