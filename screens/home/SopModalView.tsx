import { useEffect, useEffectEvent, useState } from 'react';
import { PicturePopup } from '../../components/adverts/PicturePopup';
import { newRoutePushMiniProgram } from '../../components/customerService';
import { useLoaded } from '../../components/loading/useLoaded';
import { testUniqueId } from '../../core/deviceId';
import { getIndexPop } from '../../services/adverts';
import type { Id } from '../../services/records';

interface SopModalProps {
  majorId: Id | null;
  userId: Id | undefined;
  /** Told once: the pop-up is closed or followed, or there is none. */
  callback: () => void;
}

const shownTypes = ['visitor', 'login_1', 'login_2'];

/** What the school shows a student on the first visits. */
export function SopModalView({ majorId, userId, callback }: SopModalProps) {
  const [isOver, setOver] = useState(false);
  const { state, data } = useLoaded(
    async () => getIndexPop({ udid: await testUniqueId(), majorId, client: 'app', userId }),
    [majorId, userId],
  );
  const found = data?.index_pop;
  const pop = found && shownTypes.includes(found.source_type) ? found : undefined;
  const end = () => {
    if (isOver) return;
    setOver(true);
    callback();
  };
  const isNone = state !== 'loading' && !pop;
  const endWithout = useEffectEvent(end);
  useEffect(() => {
    if (isNone) endWithout();
  }, [isNone]);
  if (!pop) return null;
  return (
    <PicturePopup
      closingPart={0.7}
      dim={0.8}
      onClose={end}
      onLeadOn={() => {
        end();
        if (pop.link_url) void newRoutePushMiniProgram(pop.link_url.split(','));
      }}
      onMissing={end}
      picture={pop.pop_image}
      visible={!isOver}
    />
  );
}
