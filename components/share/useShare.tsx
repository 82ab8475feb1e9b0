import { useState } from 'react';
import { SharePanel, type ShareTarget } from './SharePanel';
import { copyLink, type SharedWebPage, shareToWeChat } from './share';

interface ShareOptions {
  /** What is shared, asked for when a target is chosen. */
  page: (target: ShareTarget['type']) => SharedWebPage;
  /** False leaves out copying the link. */
  isLink?: boolean;
  /** Said where WeChat is missing, in place of "请安装微信". */
  withoutWeChat?: string;
  /** The window closes as soon as a target is chosen, not only once WeChat has taken the page. */
  closesAtOnce?: boolean;
  /** After WeChat has taken the page. */
  onShared?: (target: ShareTarget) => void;
}

/** Sharing a page: draw `panel` at the end of the screen and call `open`. */
export function useShare({ page, isLink, withoutWeChat, closesAtOnce = false, onShared }: ShareOptions) {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  const choose = async (target: ShareTarget) => {
    if (closesAtOnce) close();
    const shared = page(target.type);
    if (target.type === 'link') return copyLink(shared.url);
    if (!(await shareToWeChat(shared, target.type, withoutWeChat))) return;
    close();
    onShared?.(target);
  };
  const panel = (
    <SharePanel isLink={isLink} onCancel={close} onChoose={(target) => void choose(target)} visible={visible} />
  );
  return { open: () => setVisible(true), close, panel };
}
