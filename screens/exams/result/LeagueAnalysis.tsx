import { useState } from 'react';
import { useAdvertSlot } from '../../../components/adverts/useAdvertSlot';
import { checkIsInstallWeChat } from '../../../components/customerService';
import { CardButton } from '../../../components/dialogs/CardButton';
import { SharePanel, type ShareTarget } from '../../../components/share/SharePanel';
import { shareToWeChat } from '../../../components/share/share';
import { showToast } from '../../../core/messages';
import { useSelector } from '../../../core/store';
import { showAlert } from '../../../platform/alert';
import type { Id } from '../../../services/records';
import { isShared, pageOf, rememberShared } from './leagueShare';

interface Props {
  paper: Id;
  onOpen: () => void;
}

/** Leads to the analysis of a league's paper once that has been shared on this phone. */
export function LeagueAnalysis({ paper, onOpen }: Props) {
  const { majorId, subjectId } = useSelector((state) => state.app.currentMajor);
  const pages = useAdvertSlot(127);
  const [isAsked, setAsked] = useState(false);

  async function press() {
    if (await isShared(subjectId, paper)) onOpen();
    else setAsked(true);
  }

  async function share({ type }: ShareTarget) {
    if (type === 'link') return;
    if (await isShared(subjectId, paper)) return showToast({ msg: '已经分享,无需再次分享' });
    const page = pageOf(pages, majorId, subjectId);
    if (!page) return showToast({ msg: '分享失败，暂无分享数据！' });
    if (!(await checkIsInstallWeChat())) showAlert('请安装微信', '', [{ text: '确定' }]);
    await shareToWeChat(page, type, undefined, () => void rememberShared(subjectId, paper));
  }

  return (
    <>
      <CardButton onPress={() => void press()} text="分享查看解析" />
      <SharePanel
        isLink={false}
        onCancel={() => setAsked(false)}
        onChoose={(target) => void share(target)}
        title="分享给好友"
        visible={isAsked}
      />
    </>
  );
}
