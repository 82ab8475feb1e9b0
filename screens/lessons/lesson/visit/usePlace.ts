import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { UTimeFormatg } from '../../../../core/dates';
import { useFront } from '../../../../core/navigation';
import { getState } from '../../../../core/store';
import { answerQueue } from '../../../../models/answerQueue';
import { sameId } from '../../../../models/ids';
import { onAppState } from '../../../../platform/appState';
import type { VideoPlayerParams } from '../params';

const minute = 60_000;

/** A place in a video, in seconds. */
interface Place {
  position: number;
  duration: number;
}

/** Where lessons were left since the client was started, and all places that the school may name until it has that one. */
const places = new Map<string, { position: number; passed: Set<number> }>();

/** The part of an office lesson that was played last: the school has one place for all of them. */
const latestParts = new Map<string, number>();

const lessonOf = ({ videoData }: VideoPlayerParams) => `${getState().app.user.id} ${videoData.id}`;
const partOf = ({ part = 0 }: VideoPlayerParams) => part;
const keyOf = (lesson: VideoPlayerParams) => `${lessonOf(lesson)} ${partOf(lesson)}`;
const namedFor = ({ videoData }: VideoPlayerParams) => Number(videoData.playTime) || 0;

/** Where he stopped before the client was started again, if the school doesn't know that yet. */
const waitingFor = ({ videoData }: VideoPlayerParams) =>
  answerQueue.waitingBy('saveRecord').findLast(({ lesson_id }) => sameId(lesson_id, videoData.id))?.play_time;

/** As long as the page before still names an older place, or that in another part, the student's own is right. */
function beginning(lesson: VideoPlayerParams) {
  const named = namedFor(lesson);
  const own = places.get(keyOf(lesson));
  const latest = latestParts.get(lessonOf(lesson)) ?? partOf(lesson);
  if (latest !== partOf(lesson)) return own?.position ?? 0;
  if (!own) return waitingFor(lesson) ?? named;
  // The school may keep whole seconds.
  const isOlder = [...own.passed].some((place) => Math.abs(place - named) < 1);
  return isOlder ? own.position : named;
}

function save({ position, duration }: Place, lesson: VideoPlayerParams, atEnd: boolean) {
  const { user, currentMajor } = getState().app;
  const { passed = [] } = places.get(keyOf(lesson)) ?? {};
  places.set(keyOf(lesson), { position, passed: new Set([...passed, namedFor(lesson), position]) });
  latestParts.set(lessonOf(lesson), partOf(lesson));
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
 * the lesson or takes its place, when the client is no longer in front, once a minute, as a phone may end it without a
 * word, and at the video's end. Nothing is saved of a video that didn't play.
 */
export function usePlace(lesson: VideoPlayerParams) {
  const [startTime] = useState(() => beginning(lesson));
  const unsaved = useRef<Place>(null);
  const front = useFront();
  function keep(atEnd = false) {
    if (unsaved.current) save(unsaved.current, lesson, atEnd);
    unsaved.current = null;
  }
  const stop = useEffectEvent(() => keep());
  useEffect(() => (front ? () => stop() : undefined), [front]);
  useEffect(() => onAppState((state) => state !== 'active' && stop()), []);
  useEffect(() => {
    const clock = setInterval(() => stop(), minute);
    return () => clearInterval(clock);
  }, []);
  return {
    startTime,
    /** Hears how far the video has come. */
    reach(position: number, duration = 0) {
      if (duration > 0) unsaved.current = { position, duration };
    },
    /** The video has been played to its end. */
    end(duration = 0) {
      unsaved.current = { position: duration, duration };
      keep(true);
    },
  };
}
