import { jump } from '../../../../components/adverts/jump';
import { openWeChatChat } from '../../../../components/customerService';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { useParams } from '../../../../core/navigation';
import { useSelector } from '../../../../core/store';
import { clientId } from '../../../../models/app/clientId';
import { type AdvJumpItem, getNewAdvTogether } from '../../../../services/adverts';

/** The advert of the course that a stage belongs to: the text of its button, and its jump. */
export interface StageAdvert {
  title: string;
  data: AdvJumpItem;
}

export function useStageAdvert() {
  const { softId } = useParams<'Livelist'>();
  const majorId = useSelector((state) => state.app.currentMajor.majorId);
  const { data, reload } = useLoaded(
    () => getNewAdvTogether({ major_id: majorId, soft_id: softId, client_id: String(clientId()) }),
    [majorId, softId],
  );
  const advert = data?.has_adv && data.data ? { title: data.title, data: data.data } : undefined;
  return { advert, reload };
}

export const openStageAdvert = ({ data }: StageAdvert) =>
  jump(data, {
    consult: { title: '课程' },
    linkTitle: data.title || '社群伴学',
    goods: { originalPage: '课程', withSoftId: true },
    chat: (link) => openWeChatChat(link),
    inApp: () => {},
  });
