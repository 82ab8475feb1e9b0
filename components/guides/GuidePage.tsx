import { useEffect, useEffectEvent, useState } from 'react';
import { filterDataisNull } from '../../core/checks';
import { showToast } from '../../core/messages';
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
  const leave = () => {
    onClose?.();
    closeGuide?.();
    setDue(false);
  };
  const end = () => {
    leave();
    local.set(key, { pageName: key }).catch(console.log);
  };
  const isWanted = isUpright && !isShow && (isFromUser || isDue);
  // Without its picture there is no guide: it would count as seen.
  const first = usePictureSize(isWanted ? pictures[0] : undefined);
  const isOpen = isWanted && !!first;
  useWaitingSign(isWanted && isFromUser && first === undefined);
  const giveUp = useEffectEvent(() => {
    showToast({ msg: '加载失败了，请稍候重试!' });
    leave();
  });
  const isMissed = isWanted && isFromUser && first === null;
  useEffect(() => {
    if (isMissed) giveUp();
  }, [isMissed]);
  useEffect(() => {
    // Seen again, it is to be finished again; not by who leaves before it has opened.
    if (isOpen && isFromUser) local.remove(key).catch(console.log);
  }, [isOpen, isFromUser, key]);
  return (
    <Dialog dim={1} opensItself={!isFromUser} place="fill" visible={isOpen}>
      <GuideSteps onEnd={end} pictures={pictures} />
    </Dialog>
  );
}
