import { showToast } from '../../../../core/messages';
import { push } from '../../../../core/navigation';
import { dispatch, getState } from '../../../../core/store';
import type { DownloadLesson } from '../../../../models/downloads/records';
import { sameId } from '../../../../models/ids';
import type { Lesson, StageLessons } from '../../../../services/lessons';
import { isLesson } from '../chapters';
import type { LessonListParams } from '../params';

/** A lesson as the download centre reads it. The slides of an office lesson are a video, no handout. */
const toDownload = ({ handout_url, ...lesson }: Lesson, isOffice: boolean): DownloadLesson => ({
  id: lesson.id,
  lesson_name: lesson.lesson_name,
  ishuantuo: lesson.ishuantuo,
  start_time: lesson.start_time,
  end_time: lesson.end_time,
  classroom_id: lesson.classroom_id,
  video_url: lesson.video_url,
  courseWare_url: isOffice ? null : handout_url,
});

const entriesOf = (list: StageLessons) =>
  list.ischapterlist ? list.coursedetails.flatMap(({ lesson }) => lesson) : list.coursedetails;

/** Offers the lessons of a stage for download. */
export function openDownloads(lessons: StageLessons | undefined, listparams: LessonListParams) {
  if (!lessons?.coursedetails.length) return showToast({ msg: '暂无法下载，请咨询客服！' });
  const isOffice = sameId(getState().app.currentMajor.majorId, 17) && Number(listparams.isLive) === 0;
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
