import { usePowerId } from '../../../../components/adverts/usePowerId';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { shuffled } from '../../../../core/collections';
import { mapData } from '../../../../core/requests';
import { dispatch, useSelector } from '../../../../core/store';

async function loadAdverts() {
  const reply = await dispatch({ type: 'app/getExtensionInfo', payload: { pkid: 6 } });
  return mapData(reply, (data) => ({ ...data, kswiper: shuffled(data.kswiper) }));
}

/** The learning centre's adverts. The notices come in another order on each visit. */
export function useCentreAdverts() {
  const userId = useSelector((state) => state.app.user.id);
  const { majorId } = useSelector((state) => state.app.currentMajor);
  const loaded = useLoaded(loadAdverts, [majorId, userId, usePowerId()], { onReturn: true });
  const { data } = loaded;
  return {
    loaded,
    notices: data?.kswiper ?? [],
    service: data?.right_service,
    notFoundCourse: data?.not_found_course,
  };
}
