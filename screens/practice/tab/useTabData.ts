import { useEffect, useState } from 'react';
import { useExpiryReminder } from '../../../components/adverts/useExpiryReminder';
import { usePowerId } from '../../../components/adverts/usePowerId';
import { nothing, useLoaded } from '../../../components/loading/useLoaded';
import { isKnown, type SopPop } from '../../../components/question/home/TikuSopModalView';
import { useTabBasics } from '../../../components/useTabBasics';
import { useTabPress } from '../../../components/useTabPress';
import { useToday } from '../../../components/useToday';
import { dispatch, useSelector } from '../../../core/store';
import { getTestlibPop } from '../../../services/adverts';
import { getContent } from '../../../services/majors';
import { registerPracticeUser } from './practiceUser';

/** Loads what the tab shows: when it is first shown, for another user, major or subject, and on a press on the tab. */
export function useTabData(onPress: () => void) {
  const userId = useSelector((state) => state.app.user.id);
  const { majorId, subjectId } = useSelector((state) => state.app.currentMajor);
  const rights = useSelector((state) => state.app.majorWithSubjectMsg);
  const [presses, setPresses] = useState(0);
  const visit = [majorId, userId, presses];
  useTabBasics(visit);
  useLoaded(
    () => (subjectId ? dispatch({ type: 'app/getExtensionInfo', payload: { pkid: 2 } }) : nothing()),
    [...visit, !!subjectId, usePowerId()],
  );
  useLoaded(() => dispatch({ type: 'tiku/getHelperModelData' }), visit);
  const today = useToday();
  const tasks = useLoaded(() => dispatch({ type: 'tiku/getUserTaskPreGetTaskModelData' }), [subjectId, userId, today], {
    onReturn: 'behindAnswers',
  });
  const countDown = useLoaded(() => getContent({ subject_id: majorId }), [majorId, today]);
  const pops = useLoaded(() => getTestlibPop({ majorId, userId }), [majorId, userId]);
  const pop = pops.data?.testlib_pop;
  const [closedPop, closePop] = useState<SopPop | null>();
  const hasPop = pop !== closedPop && isKnown(pop);

  useTabPress((wasInFront) => {
    onPress();
    setPresses(presses + 1);
    if (wasInFront) tasks.reload();
    countDown.reload();
    // The school may give it only once: it asks for another when this one is over.
    if (pops.state !== 'loading' && !hasPop) pops.reload();
    void dispatch({ type: 'app/getUserUnreadStatus' });
  });
  useExpiryReminder('题库首页', visit);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is loaded belongs to these.
  useEffect(() => void registerPracticeUser(), [majorId, subjectId, userId, rights, presses]);

  return {
    presses,
    countDown: countDown.state === 'failed' ? null : countDown.data,
    pop: hasPop ? pop : undefined,
    closePop: () => closePop(pop),
  };
}
