import { useState } from 'react';
import { pictureAdvert, pictureAdverts } from '../../components/adverts/jump';
import { nothing, useLoaded } from '../../components/loading/useLoaded';
import { useTabBasics } from '../../components/useTabBasics';
import { useTabPress } from '../../components/useTabPress';
import { dispatch, useSelector } from '../../core/store';
import { entries, isRecord } from '../../models/replies';
import type { PictureAdvert } from '../../services/adverts';
import { getDownloadListNew } from '../../services/gateway/articles';
import { getSpecialCourseIndex } from '../../services/gateway/publicLessons';

/** Loads what the tab shows, for the user and the major; a press on the tab loads anew what may have changed. */
export function useHomeData() {
  const userId = useSelector((state) => state.app.user.id);
  const { majorId, subjectId } = useSelector((state) => state.app.currentMajor);
  const [presses, setPresses] = useState(0);
  const isChosen = !!subjectId;
  const visit = [majorId, userId, isChosen];

  useTabBasics([...visit, presses]);
  const adverts = useLoaded(
    async () => (isChosen ? dispatch({ type: 'app/getExtensionInfo', payload: { pkid: 1 } }) : nothing()),
    visit,
  );
  const courses = useLoaded(async () => (isChosen ? getSpecialCourseIndex({ userId, majorId }) : nothing()), visit);
  const documents = useLoaded(
    async () => (isChosen ? getDownloadListNew({ majorId }) : nothing()),
    [majorId, isChosen],
  );
  useTabPress(() => {
    setPresses(presses + 1);
    adverts.reload();
    courses.reload();
  });

  const places = adverts.data;
  const service = places?.right_service as Partial<PictureAdvert> | '' | null | undefined;
  return {
    presses,
    banners: pictureAdverts(places?.swiper),
    shortcuts: pictureAdverts(places?.top_swiper),
    popup: pictureAdvert(places?.pop),
    service: isRecord(service) ? service : null,
    /** Not known before the school has answered. */
    essentials: places || adverts.state === 'failed' ? pictureAdverts(places?.fix_swiper) : undefined,
    essentialsBanner: pictureAdvert(places?.banner),
    consultation: pictureAdvert(places?.zxbutton),
    courses: (entries(courses.data) ?? []).filter(({ last_lesson }) => last_lesson),
    documents: entries(documents.data) ?? [],
  };
}
