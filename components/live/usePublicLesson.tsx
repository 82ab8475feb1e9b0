import { useState } from 'react';
import { rnSensorsAnalytics } from '../../core/analytics';
import { currencyDate } from '../../core/dates';
import { showToast } from '../../core/messages';
import { getState } from '../../core/store';
import { type PublicLesson, publicCourseSubscribe, publicCourseUnsubscribe } from '../../services/publicLessons';
import { useSubmission } from '../useSubmission';
import { useWaitingSign } from '../useWaitingSign';
import { useLiveLaunch } from './liveLaunch';
import { PublicCourseIndexShare } from './PublicCourseIndexShare';
import { playRecordedPublic, publicLive } from './playPublic';
import type { PublicCaller } from './publicCallers';
import type { LessonAction } from './publicLesson';

interface Rules<Lesson extends PublicLesson> {
  /** The school has reserved a lesson, or has taken that back. */
  onChange?: (lesson: Lesson, isReserved: boolean) => void;
  /** Said then. */
  reserved?: string;
  cancelled?: string;
  /** Analytics gets to know of reservations. */
  isCounted?: boolean;
  /** The live cloud has answered. */
  onAnswer?: (lesson: Lesson) => void;
}

/**
 * Serves the buttons of public lessons: `act` does what they offer. Where a reservation needs the school's WeChat
 * account, it isn't made yet: `window` shows the code; draw it at the end of the page.
 */
export function usePublicLesson<Lesson extends PublicLesson>(
  caller: PublicCaller<Lesson>,
  { onChange, reserved, cancelled, isCounted, onAnswer }: Rules<Lesson> = {},
) {
  const { isSending, submit } = useSubmission();
  useWaitingSign(isSending);
  const { enter } = useLiveLaunch();
  const [code, setCode] = useState<string | null>(null);

  const asked = ({ lesson_id }: Lesson) => {
    const { user, currentMajor } = getState().app;
    return { id: user.id, major_id: currentMajor.majorId, lesson_id };
  };
  const tell = (msg: string | undefined) => () => msg && showToast({ msg });

  const actions: Record<LessonAction, (lesson: Lesson) => void> = {
    reserve(lesson) {
      if (isSending) return;
      if (isCounted) countReservation(lesson);
      void submit(() => publicCourseSubscribe(asked(lesson)), {
        onFailure: null,
        onDone(data) {
          if (!data?.qr_url) onChange?.(lesson, true);
        },
        leadOn(data) {
          if (data?.qr_url) setCode(data.qr_url);
          else tell(reserved)();
        },
      });
    },
    cancel: (lesson) =>
      void submit(() => publicCourseUnsubscribe(asked(lesson)), {
        onFailure: null,
        onDone: () => onChange?.(lesson, false),
        leadOn: tell(cancelled),
      }),
    live: (lesson) => enter(publicLive(lesson, caller), '直播课', { onAnswer: () => onAnswer?.(lesson) }),
    replay: (lesson) => enter(publicLive(lesson, caller), '回放课', { onAnswer: () => onAnswer?.(lesson) }),
    play: (lesson) => playRecordedPublic(lesson, caller),
  };

  const window = (
    <PublicCourseIndexShare
      closeReservationPop={() => setCode(null)}
      isReservationStatus={code !== null}
      pageType="publicCourse"
      reservationInfo={code}
    />
  );
  return { act: (action: LessonAction, lesson: Lesson) => actions[action](lesson), window };
}

const countReservation = ({ course_name, teacher_name = '' }: PublicLesson) =>
  rnSensorsAnalytics('PublicCourseSubscribe', {
    subscribe_time: currencyDate(Date.now(), 3),
    course_name,
    teacher_name,
  });
