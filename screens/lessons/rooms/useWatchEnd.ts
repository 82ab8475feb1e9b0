/*
 * Measures how long a page has been open and reports it when the returned function is called; the
 * hook never calls it itself, so the caller decides when and how often.
 */
import { useState } from 'react';
import { rnSensorsAnalytics } from '../../../core/analytics';
import type { WebviewParams } from './params';

/** Tells analytics that a page is left, and after how many seconds. */
export function useWatchEnd(page: WebviewParams) {
  // The initialiser runs only for the first render, so later renders keep the starting time. This
  // clock isn't moved by changes to the phone's time.
  const [since] = useState(() => performance.now());
  return () =>
    rnSensorsAnalytics('LessonEndWatch', {
      soft_name: page.softName,
      teacher_name: page.teacherName,
      video_type: page.videoType,
      course_type: page.courseType,
      course_name: page.courseIndexName,
      stage_name: page.stageName,
      lesson_name: page.routeName,
      duration: Math.round((performance.now() - since) / 1000),
    });
}
