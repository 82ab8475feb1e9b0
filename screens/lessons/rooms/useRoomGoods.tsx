import { useState } from 'react';
import { GoodsSheet } from '../../../components/goods/GoodsSheet';
import { useWaitingSign } from '../../../components/useWaitingSign';
import { tellReason } from '../../../core/messages';
import { type LessonPlace, useLessonOffers } from '../besideVideo/lessonOffers';

/** The goods that go with a room's lesson: `open` shows them, and loads them first where that has failed. */
export function useRoomGoods(lesson: LessonPlace) {
  const [isWanted, setWanted] = useState(false);
  const { goods, state, reload } = useLessonOffers(lesson, (reply, error) => isWanted && tellReason(reply, error));
  // Late goods would open in the middle of the lesson.
  if (isWanted && state === 'failed') setWanted(false);
  useWaitingSign(isWanted && state === 'loading');

  function open() {
    if (state === 'failed') reload();
    setWanted(state !== 'loaded' || goods.length > 0);
  }
  const sheet = goods.length > 0 && (
    <GoodsSheet goods={goods} onClose={() => setWanted(false)} originalPage="直播商品活动" visible={isWanted} />
  );
  return { open, sheet };
}
