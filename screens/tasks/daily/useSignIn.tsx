import { useState } from 'react';
import { useSubmission } from '../../../components/useSubmission';
import { useToday } from '../../../components/useToday';
import { useWaitingSign } from '../../../components/useWaitingSign';
import { tellFailure } from '../../../core/messages';
import { everyDayUserClockIn } from '../../../services/daily';
import { DailyPracticeModal } from './DailyPracticeModal';
import { practiceStudent } from './daySet';

/**
 * Signing in on a day without a set: draw `dialog` and call `ask` with the day. `onEnd` follows a sign-in, and a dialog
 * that was closed without one.
 */
export function useSignIn(onEnd: () => void) {
  const today = useToday();
  const [asked, setAsked] = useState<{ day: string; on: string }>();
  // Left open over night, the question is yesterday's: today may have a set.
  const day = asked?.on === today ? asked.day : undefined;
  const { isSending, submit } = useSubmission();
  useWaitingSign(isSending);

  function signIn() {
    const { userId, subId } = practiceStudent();
    setAsked(undefined);
    void submit(() => everyDayUserClockIn({ user_id: userId, subject_id: subId, date: day }), {
      onDone: onEnd,
      onFailure: tellFailure('签到失败，'),
    });
  }
  function close() {
    setAsked(undefined);
    onEnd();
  }
  const dialog = (
    <DailyPracticeModal clickDailyPracticeModal={signIn} closeDailyPracticeModal={close} isShowModal={!!day} />
  );
  return { ask: (wanted: string) => setAsked({ day: wanted, on: today }), dialog };
}
