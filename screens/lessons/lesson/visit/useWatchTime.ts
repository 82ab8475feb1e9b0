import { useEffect, useEffectEvent, useState } from 'react';
import type { VideoPlayerParams } from '../params';
import { trackLesson } from './trackLesson';

/** Tells analytics how long a student was in the lesson, once he has left it. */
export function useWatchTime(lesson: VideoPlayerParams) {
  const [since] = useState(() => performance.now());
  const tell = useEffectEvent(() => {
    const { courseType: course_type, teacherName: teacher_name, videoType: video_type } = lesson;
    const duration = Math.round((performance.now() - since) / 1000);
    trackLesson('LessonEndWatch', lesson, { course_type, teacher_name, video_type, duration });
  });
  useEffect(() => () => tell(), []);
}
