/*
 * Loads the live lessons of the current subject and shows them by day, with a page of its own
 * while loading and when there are none. `withLessonIds` fills in missing lesson ids before
 * `DayList` uses them as keys and hands the lessons back to `press`. From there a tap ends in a
 * request to sign in, a message, or `act`.
 */
import { DefContents, Loading } from '../../../../components/defaultPages';
import { forecastAsCaller } from '../../../../components/live/publicCallers';
import { usePublicLesson } from '../../../../components/live/usePublicLesson';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../../components/loading/WhenLoaded';
import { askToSignIn } from '../../../../components/prompts';
import { StackHeader } from '../../../../components/shell/StackHeader';
import { colors } from '../../../../components/theme';
import { showToast } from '../../../../core/messages';
import { getState, useSelector } from '../../../../core/store';
import { isSignedIn } from '../../../../models/app/rights';
import { courseIndexGetLiveForcast, type ForecastLesson } from '../../../../services/publicLessons';
import { DayList } from './DayList';
import { type DayAction, forecastActionOf, hasLiveLesson, withLessonIds } from './days';

/** The live lessons to come of the current subject; a tap starts one. */
export function LiveForecast() {
  const userId = useSelector((state) => state.app.user.id);
  const { majorId, subjectId: subId } = useSelector((state) => state.app.currentMajor);
  // The list in the second argument names what the request depends on: another user, subject or
  // major needs another answer.
  const lessons = useLoaded(() => courseIndexGetLiveForcast({ userId, subId, majorId }), [userId, subId, majorId]);
  const { act } = usePublicLesson(forecastAsCaller);

  function press(action: DayAction, lesson: ForecastLesson) {
    // The order matters: a student who isn't signed in is asked to sign in even for a lesson that
    // can't be opened yet, and just `play` is free of this. The state is read at the tap, so
    // signing in since the last drawing counts.
    if (action !== 'play' && !isSignedIn(getState().app)) askToSignIn();
    else if (action === 'wait') showToast({ msg: '当前课程暂未开始！' });
    else act(action, lesson);
  }

  return (
    <>
      <StackHeader background={colors.page} title="直播预告" />
      <WhenLoaded
        empty={<DefContents msg="当前暂无直播" type="publicPlayLive" />}
        isEmpty={({ live_forcast }) => live_forcast.length === 0}
        loaded={lessons}
        loading={<Loading msg="正在加载，请稍后！" />}
      >
        {({ live_forcast }) => (
          <DayList
            actionOf={forecastActionOf}
            days={withLessonIds(live_forcast)}
            isMarked={hasLiveLesson}
            onPress={press}
          />
        )}
      </WhenLoaded>
    </>
  );
}
