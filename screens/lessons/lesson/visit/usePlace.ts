import { useEffect, useEffectEvent, useRef } from 'react';
import { UTimeFormatg } from '../../../../core/dates';
import { useFront } from '../../../../core/navigation';
import { getState } from '../../../../core/store';
import { answerQueue } from '../../../../models/answerQueue';
import { onAppState } from '../../../../platform/appState';
import type { VideoPlayerParams } from '../params';

/** A place in a video, in seconds. */
interface Place {
  position: number;
  duration: number;
}

function save({ position, duration }: Place, lesson: VideoPlayerParams, atEnd: boolean) {
  const { user, currentMajor } = getState().app;
  void answerQueue.add('saveRecord', {
    user_id: user.id,
    subject_id: currentMajor.subjectId,
    course_id: atEnd ? lesson.courseIndexId : lesson.courseId,
    ...(atEnd && { shift_id: lesson.shiftId }),
    stage_id: lesson.stageId,
    lesson_id: lesson.videoData.id,
    lesson_name: lesson.videoData.title,
    play_time: position,
    total_time: duration,
    start_time: UTimeFormatg(),
  });
}

/**
 * Keeps the student's place in a lesson, so that the next visit goes on there: it is saved whenever another page covers
 * the lesson or takes its place, when the client goes to the background, and at the video's end. Nothing is saved of a
 * video that didn't play.
 */
export function usePlace(lesson: VideoPlayerParams) {
  const unsaved = useRef<Place>(null);
  const front = useFront();
  const keep = useEffectEvent((atEnd = false) => {
    if (unsaved.current) save(unsaved.current, lesson, atEnd);
    unsaved.current = null;
  });
  useEffect(() => (front ? () => keep() : undefined), [front]);
  useEffect(
    () =>
      onAppState((state) => {
        if (state === 'background') keep();
      }),
    [],
  );
  return {
    reach(place: Place) {
      unsaved.current = place;
    },
    end(duration: number) {
      unsaved.current = null;
      save({ position: duration, duration }, lesson, true);
    },
  };
}
