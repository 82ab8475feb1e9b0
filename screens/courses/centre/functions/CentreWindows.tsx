import { useState } from 'react';
import { isAgreement } from '../../../../components/agreements/records';
import { SignProtocolsModal } from '../../../../components/agreements/SignProtocolsModal';
import { SignProtocolsModalNew } from '../../../../components/agreements/SignProtocolsModalNew';
import { useIsCovered } from '../../../../components/dialogs/Dialog';
import { nothing, useLoaded } from '../../../../components/loading/useLoaded';
import { useSelector } from '../../../../core/store';
import { getSignProtocolsAndNotes } from '../../../../services/agreements';
import { CouponPopup } from './CouponPopup';

interface Props {
  /** On the tab. */
  presses: number;
  /** How far what floats over the page makes room for an announcement. */
  raised: number;
}

/** What the learning centre opens by itself: agreements and notices to be signed, then a coupon. */
export function CentreWindows({ presses, raised }: Props) {
  const userId = useSelector((state) => state.app.user.id);
  const { majorId, subjectId } = useSelector((state) => state.app.currentMajor);
  const waiting = useLoaded(
    async () => (subjectId ? getSignProtocolsAndNotes({ majorId: majorId ?? '' }) : nothing()),
    [majorId, userId, !!subjectId, presses],
  );
  const [done, setDone] = useState<typeof waiting.data>();
  const { data } = waiting;
  const records = data ? [...data.notes, ...data.protocols] : [];
  const isOpen = records.length > 0 && done !== data;
  // Once it has been seen it stays: the student may have filled in something.
  const [begun, begin] = useState<typeof waiting.data>();
  const isCovered = useIsCovered();
  if (isOpen && !isCovered && begun !== data) begin(data);
  const Signing = records.some(isAgreement) ? SignProtocolsModalNew : SignProtocolsModal;
  return (
    <>
      <Signing hideSignModal={() => setDone(data)} isSignModal={isOpen && begun === data} signProtocolsData={records} />
      <CouponPopup presses={presses} raised={raised} waits={isOpen || waiting.state === 'loading'} />
    </>
  );
}
