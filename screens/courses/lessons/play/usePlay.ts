import { useRef } from 'react';
import { lessonListAsCaller } from '../../../../components/live/callers';
import { isRecorded } from '../../../../components/live/courseLesson';
import { useLiveLaunch } from '../../../../components/live/liveLaunch';
import { isInLiveCloud, livePart } from '../../../../components/live/liveTime';
import { courseLive, playRecorded } from '../../../../components/live/playRecorded';
import { showToast, tellFailure } from '../../../../core/messages';
import { setParams, useParams, useRoute } from '../../../../core/navigation';
import { dispatch, getState } from '../../../../core/store';
import { sameId } from '../../../../models/ids';
import type { Lesson } from '../../../../services/lessons';
import { countStart, saveStart } from './startRecords';

/** So long after a lesson has been started, no other one is. */
const pause = 3000;

const tellWhy = tellFailure('暂无法播放,请联系客服---', '暂无法播放,请联系客服---,');

/** Gives what starts a lesson for a student who is signed in. */
export function usePlay(): (lesson: Lesson) => void {
  const { key } = useRoute();
  const listparams = useParams<'Livelist'>();
  const { isEntering, enter } = useLiveLaunch();
  const startedAt = useRef(Number.NEGATIVE_INFINITY);

  /** What the list hands on says what was played last. */
  const markAs = (isLive: 0 | 1) => void dispatch(setParams<'Livelist'>(key, { isLive }));

  function begin(lesson: Lesson) {
    startedAt.current = performance.now();
    saveStart(lesson, listparams);
  }

  function play(lesson: Lesson) {
    begin(lesson);
    countStart('录播课', lesson, listparams);
    if (!sameId(getState().app.currentMajor.majorId, 17)) markAs(0);
    playRecorded(lesson, lessonListAsCaller(listparams));
  }

  function enterLive(lesson: Lesson) {
    const part = livePart(lesson);
    if (!part) return showToast({ msg: '当前直播暂未开始！' });
    begin(lesson);
    if (!isInLiveCloud(lesson)) return;
    countStart(part, lesson, listparams);
    enter(courseLive(lesson, lessonListAsCaller(listparams)), part, { onAnswer: () => markAs(1), onFailure: tellWhy });
  }

  return (lesson) => {
    if (performance.now() - startedAt.current < pause) return;
    // A recorded one need not wait for the live cloud, whose answer then comes too late.
    if (isRecorded(lesson)) play(lesson);
    else if (!isEntering) enterLive(lesson);
  };
}
