import { useEffect, useState } from 'react';
import { handelExpirationTips } from '../../../components/adverts/expiryReminder';
import type { SopPop } from '../../../components/question/home/TikuSopModalView';
import { useLoaded } from '../../../components/useLoaded';
import { useTabPress } from '../../../components/useTabPress';
import { dispatch, getState, useSelector } from '../../../core/store';
import { isVisitor } from '../../../models/app/rights';
import { getContent } from '../../../services/tikuReading';
import { getTestlibPop } from '../../../services/user';
import { registerPracticeUser } from './practiceUser';

function loadMajor() {
  const { app } = getState();
  void dispatch({ type: 'app/getUnreadNum' });
  if (app.currentMajor.subjectId) void dispatch({ type: 'app/getExtensionInfo', payload: { pkid: 2 } });
  void dispatch({ type: 'tiku/getHelperModelData' });
  if (!isVisitor(app.user)) handelExpirationTips(app, '题库首页').catch(console.log);
}

/** Loads what the tab shows: when it is first shown, for another user, major or subject, and on a press on the tab. */
export function useTabData(onPress: () => void) {
  const userId = useSelector((state) => state.app.user.id);
  const { majorId, subjectId } = useSelector((state) => state.app.currentMajor);
  const rights = useSelector((state) => state.app.majorWithSubjectMsg);
  const [presses, setPresses] = useState(0);
  const countDown = useLoaded(() => getContent({ subject_id: majorId }), [majorId]);
  const pops = useLoaded(() => getTestlibPop({ majorId, userId }), [majorId, userId]);
  const pop = pops.data?.testlib_pop;
  const [closedPop, closePop] = useState<SopPop | null>();

  useTabPress(() => {
    onPress();
    setPresses(presses + 1);
    countDown.reload();
    pops.reload();
    void dispatch({ type: 'app/getUserUnreadStatus' });
  });
  useEffect(() => {
    const { AllTestTypeData, AllTestErrorTag } = getState().app;
    if (!AllTestTypeData || !AllTestErrorTag) void dispatch({ type: 'app/getAllTestTypeData' });
  }, []);
  // biome-ignore-start lint/correctness/useExhaustiveDependencies: what is loaded belongs to these.
  useEffect(loadMajor, [majorId, userId, presses]);
  useEffect(() => void dispatch({ type: 'tiku/getUserTaskPreGetTaskModelData' }), [subjectId, userId, presses]);
  useEffect(() => void registerPracticeUser(), [majorId, subjectId, userId, rights, presses]);
  // biome-ignore-end lint/correctness/useExhaustiveDependencies: as above.

  return {
    countDown: countDown.state === 'failed' ? null : countDown.data,
    pop: pop === closedPop ? undefined : pop,
    closePop: () => closePop(pop),
  };
}
