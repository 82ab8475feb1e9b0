import { registerRoutes } from '../../../../core/navigation';
import { dispatch, getState } from '../../../../core/store';
import { startAnew } from '../../../../models/testStore';
import type { StageLessons } from '../../../../services/lessons';
import type { LessonListParams } from '../params';
import { openDownloads } from './openDownloads';

registerRoutes(['oaDownCenter']);

test.each([
  ['a lesson has a handout', 3, 0, 'slides'],
  ['the slides of an office lesson are a video', 17, 0, null],
  ['major 17 has other lessons too', 17, 1, 'slides'],
])('to download: %s', (_, majorId, isLive, handout) => {
  startAnew();
  dispatch({ type: 'app/updateState', payload: { currentMajor: { ...getState().app.currentMajor, majorId } } });
  const lessons = { coursedetails: [{ type: 1, id: 5, lesson_name: '演示文稿', handout_url: 'slides' }] };
  openDownloads(lessons as unknown as StageLessons, { isLive } as LessonListParams);
  expect(getState().courseList.newDownList).toMatchObject([{ id: 5, courseWare_url: handout }]);
});
