/*
 * Opens the introduction of a course directly, plays its video, enters and leaves the full screen,
 * and goes back to the courses underneath.
 */
import { walk } from '../phones/walk.mjs';

const course = { courseId: 5300, video: 'http://school.test/lesson.mp4', desc: '<p>六次课串起全书重点。</p>' };

walk(
  'the video that introduces a course, also in full screen',
  { as: ['13800000005', 3, 'CourseIntroduction', course] },
  async ({ see, gone, tap, back }) => {
    await see('六次课串起全书重点。');
    await tap('播放视频');
    await see('暂停');
    await tap('全屏');
    await gone('课程详情');
    await tap('退出全屏');
    await see('课程详情');
    await back();
    await see('专题课');
  },
);
