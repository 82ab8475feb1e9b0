import { showToast } from '../../../../core/messages';
import { push } from '../../../../core/navigation';
import { dispatch, getState } from '../../../../core/store';
import type { DownloadLesson } from '../../../../models/downloads/records';
import type { Lesson, StageLessons } from '../../../../services/lessons';
import { isLesson } from '../chapters';
import { hasOfficeLessons, type LessonListParams } from '../params';

/** A lesson as the download centre reads it. */
const toDownload = ({ handout_url, ...lesson }: Lesson, isOffice: boolean): DownloadLesson => ({
  id: lesson.id,
  lesson_name: lesson.lesson_name,
  ishuantuo: lesson.ishuantuo,
  start_time: lesson.start_time,
  end_time: lesson.end_time,
  classroom_id: lesson.classroom_id,
  video_url: lesson.video_url,
  // There, it is one of the videos.
  courseWare_url: isOffice ? null : handout_url,
});

const entriesOf = (list: StageLessons) =>
  list.ischapterlist ? list.coursedetails.flatMap(({ lesson }) => lesson) : list.coursedetails;

/** Offers the lessons of a stage for download. */
export function openDownloads(lessons: StageLessons | undefined, listparams: LessonListParams) {
  if (!lessons?.coursedetails.length) return showToast({ msg: '暂无法下载，请咨询客服！' });
  const isOffice = hasOfficeLessons(getState().app.currentMajor.majorId, listparams);
  const newDownList = entriesOf(lessons)
    .filter(isLesson)
    .map((lesson) => toDownload(lesson, isOffice));
  dispatch({ type: 'courseList/updateState', payload: { newDownList } });
  const { courseIndexId, courseIndexName, softName, courseid, stageName, istype, isLive, teachers } = listparams;
  dispatch(
    push('oaDownCenter', {
      courseName: courseIndexName,
      softName,
      canDownload: Number(listparams.canDownload ?? 0) !== 0,
      courseIndexId,
      courseid,
      headName: stageName,
      istype,
      isLive,
      teachers: teachers ? [teachers] : [],
    }),
  );
}
