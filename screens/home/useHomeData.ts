import { useState } from 'react';
import { usePowerId } from '../../components/adverts/usePowerId';
import { nothing, useLoaded } from '../../components/loading/useLoaded';
import { useTabBasics } from '../../components/useTabBasics';
import { useTabPress } from '../../components/useTabPress';
import { dispatch, useSelector } from '../../core/store';
import { getDownloadListNew } from '../../services/documents';
import { getSpecialCourseIndex } from '../../services/publicLessons';

/**
 * Loads what the tab shows, for the user and the major. A press on the tab loads anew what may have changed, and whatever
 * has failed.
 */
export function useHomeData() {
  const userId = useSelector((state) => state.app.user.id);
  const { majorId, subjectId } = useSelector((state) => state.app.currentMajor);
  const [presses, setPresses] = useState(0);
  const isChosen = !!subjectId;
  const visit = [majorId, userId, isChosen];
  const power = usePowerId();

  const basics = useTabBasics([...visit, presses]);
  const adverts = useLoaded(
    async () => (isChosen ? dispatch({ type: 'app/getExtensionInfo', payload: { pkid: 1 } }) : nothing()),
    [...visit, power],
  );
  const courses = useLoaded(async () => (isChosen ? getSpecialCourseIndex({ userId, majorId }) : nothing()), visit);
  const documents = useLoaded(
    async () => (isChosen ? getDownloadListNew({ majorId }) : nothing()),
    [majorId, isChosen],
  );
  const loaded = { adverts, courses, documents };
  /** Loads again what has failed. */
  function retry() {
    for (const { state, reload } of [...basics, ...Object.values(loaded)]) if (state === 'failed') reload();
  }
  useTabPress(() => {
    setPresses(presses + 1);
    retry();
    adverts.reload();
    courses.reload();
  });

  const places = adverts.data;
  return {
    presses,
    /** What brings them, for the room that they keep until then. */
    loaded,
    retry,
    banners: places?.swiper ?? [],
    shortcuts: places?.top_swiper ?? [],
    popup: places?.pop,
    service: places?.right_service,
    essentials: places?.fix_swiper ?? [],
    essentialsBanner: places?.banner,
    consultation: places?.zxbutton,
    courses: (courses.data ?? []).filter(({ last_lesson }) => last_lesson),
    documents: documents.data ?? [],
  };
}
