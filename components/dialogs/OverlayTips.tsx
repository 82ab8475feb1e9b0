import { modelHide, type TipsProps } from '../../core/messages';
import { looks } from './CardButton';
import { type TipButton, TipCard } from './TipCard';
import { tipPicture } from './tipPictures';

/** Lets the dialog go before what follows comes. */
const delay = 800;

interface OverlayTipsProps extends TipsProps {
  /** Closes the dialog, where that isn't the one of `modelShow`. */
  hide?: () => void;
}

/** The tips dialog of `modelShow`: it closes itself and calls back a little later. */
export function OverlayTips({
  hide = modelHide,
  title = '提醒',
  content = '提示文本',
  iconPath = tipPicture(),
  confirmText = '确认',
  cancelText = '取消',
  isShowConfirmBtn = true,
  isShowCancelBtn = false,
  isShowBorderCancelBtn = false,
  onConfirm,
  onCancel,
  onClose,
}: OverlayTipsProps) {
  const closing = (then?: () => void) => () => {
    hide();
    if (then) setTimeout(then, delay);
  };
  const buttons: TipButton[] = [];
  if (isShowCancelBtn) buttons.push({ id: 'cancel', text: cancelText, look: looks.grey, onPress: closing(onCancel) });
  if (isShowBorderCancelBtn)
    buttons.push({ id: 'borderCancel', text: cancelText, look: looks.outline, onPress: closing(onCancel) });
  if (isShowConfirmBtn)
    buttons.push({ id: 'confirm', text: confirmText, look: looks.gradient, onPress: closing(onConfirm) });
  return (
    <TipCard buttons={buttons} content={content} onClose={closing(onClose)} picture={{ uri: iconPath }} title={title} />
  );
}
