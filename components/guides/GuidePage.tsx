import { useEffect, useState } from 'react';
import { filterDataisNull } from '../../core/checks';
import { screenH, screenW } from '../../core/screen';
import { local, readValue } from '../../core/storage';
import { Dialog } from '../dialogs/Dialog';
import { usePictureSize } from '../usePictureSize';
import { useWaitingSign } from '../useWaitingSign';
import { GuideSteps } from './GuideSteps';
import { guideOf } from './guides';

interface GuidePageProps {
  /** 1 home, 2 question bank, 3 learning centre, 4 mall, 5 my centre, 6 wrong questions. */
  pageId?: number;
  /** True hides the guide. */
  isShow?: boolean;
  /** Shown at the user's wish, whether or not it was seen before. */
  isFromUser?: boolean;
  onClose?: () => void;
  /** After `onClose`. */
  closeGuide?: () => void;
}

const isUpright = screenW <= screenH;

/** A page's first-run guide: pictures to step through, remembered once finished or skipped. */
export function GuidePage({ pageId = 1, isShow = false, isFromUser = false, onClose, closeGuide }: GuidePageProps) {
  const [{ key, pictures }] = useState(() => guideOf(pageId));
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    void readValue(key).then((seen) => setDue(!filterDataisNull(seen)));
  }, [key]);
  const end = () => {
    onClose?.();
    closeGuide?.();
    local.set(key, { pageName: key }).catch(console.log);
    setDue(false);
  };
  const isWanted = isUpright && !isShow && (isFromUser || isDue);
  const first = usePictureSize(isWanted ? pictures[0] : undefined);
  useWaitingSign(isWanted && isFromUser && first === undefined);
  // Who hasn't asked for a guide sees none without its picture: it would count as seen.
  const isReady = isFromUser ? first !== undefined : !!first;
  return (
    <Dialog dim={1} opensItself={!isFromUser} place="fill" visible={isWanted && isReady}>
      <GuideSteps onEnd={end} pictures={pictures} />
    </Dialog>
  );
}
