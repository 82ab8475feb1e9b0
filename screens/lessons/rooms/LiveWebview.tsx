import { useParams } from '../../../core/navigation';
import { LessonRoom } from './LessonRoom';
import { useRoomCoupon } from './useRoomCoupon';

/** A live room, or its replay; only while it is live it offers coupons. */
export function LiveWebview() {
  const { playback, classRoomId } = useParams<'LiveWebview'>();
  const { activate, card } = useRoomCoupon(playback ? null : classRoomId);
  return <LessonRoom overlay={card} services={{ activate }} />;
}
