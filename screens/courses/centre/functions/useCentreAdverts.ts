import { useLoaded } from '../../../../components/loading/useLoaded';
import { shuffled } from '../../../../core/collections';
import { dispatch, useSelector } from '../../../../core/store';
import { entries, isRecord } from '../../../../models/replies';
import type { AdvJumpItem, PictureAdvert } from '../../../../services/adverts';

interface CentreAdverts {
  kswiper?: AdvJumpItem[] | null;
  right_service?: PictureAdvert | '' | null;
  not_found_course?: PictureAdvert | false | null;
}

async function loadAdverts() {
  const reply = await dispatch({ type: 'app/getExtensionInfo', payload: { pkid: 6 } });
  if (!reply) return reply;
  const data: CentreAdverts = reply.data ?? {};
  return { ...reply, data: { ...data, notices: shuffled(entries(data.kswiper) ?? []) } };
}

/** The learning centre's adverts. The notices come in another order on each visit. */
export function useCentreAdverts() {
  const userId = useSelector((state) => state.app.user.id);
  const { majorId } = useSelector((state) => state.app.currentMajor);
  const { data } = useLoaded(loadAdverts, [majorId, userId], { onReturn: true });
  return {
    notices: data?.notices ?? [],
    service: isRecord(data?.right_service) ? data.right_service : null,
    notFoundCourse: isRecord(data?.not_found_course) ? data.not_found_course : null,
  };
}
