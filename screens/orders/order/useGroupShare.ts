import { useShare } from '../../../components/share/useShare';
import { appConfig } from '../../../core/settings';
import type { Groupon } from '../../../services/goodsDetail';

interface Invitation {
  group?: Groupon;
  title?: string;
  description?: string;
  thumbnail?: string;
}

/** Invites friends to a group. */
export const useGroupShare = ({ group, title = '', description = '', thumbnail = '' }: Invitation) =>
  useShare({
    page: () => ({
      title,
      description,
      thumbnail,
      url: `${appConfig.groupInvitationPage}?groupId=${group?.group_id}&goodId=${group?.goods_id}&wx=wx`,
    }),
    closesAtOnce: true,
  });
