import { looks } from './CardButton';
import { Dialog } from './Dialog';
import { type TipButton, TipCard } from './TipCard';
import { tipPicture } from './tipPictures';

export interface TipsModelProps {
  isOpened?: boolean;
  /** "test", "delete", or anything else for the exclamation point. */
  imgIcon?: string;
  title?: string;
  content?: string;
  confirmText?: string;
  cancelText?: string;
  isShowConfirmBtn?: boolean;
  isShowCancelBtn?: boolean;
  isShowBorderCancelBtn?: boolean;
  /** The cancel button is the filled one, the confirm button grey. */
  isModalStyle?: boolean;
  /** What the cancel button has asked for is on its way. */
  isCancelSending?: boolean;
  /** Also stands in for a missing `onConfirm` or `onCancel`. */
  onClose?: () => void;
  onConfirm?: () => void;
  onCancel?: () => void;
}

function buttonsOf({
  confirmText = '确认',
  cancelText = '取消',
  isShowConfirmBtn = true,
  isShowCancelBtn,
  isShowBorderCancelBtn,
  isModalStyle,
  isCancelSending,
  onClose,
  onConfirm = onClose,
  onCancel = onClose,
}: TipsModelProps) {
  const buttons: TipButton[] = [];
  if (isShowCancelBtn)
    buttons.push({
      id: 'cancel',
      text: cancelText,
      look: isModalStyle ? looks.gradient : looks.outline,
      isSending: isCancelSending,
      onPress: onCancel,
    });
  if (isShowBorderCancelBtn && !isModalStyle)
    buttons.push({ id: 'borderCancel', text: cancelText, look: looks.outline, onPress: onCancel });
  if (isShowConfirmBtn)
    buttons.push({
      id: 'confirm',
      text: confirmText,
      look: isModalStyle ? looks.grey : looks.gradient,
      onPress: onConfirm,
    });
  return buttons;
}

/** The tips dialog that a screen draws and closes itself. Its callbacks run at once. */
export function TipsModel(props: TipsModelProps) {
  const { isOpened, imgIcon, title = '提醒', content = '提示文本', onClose } = props;
  return (
    <Dialog dim={0.3} onBack={onClose} visible={isOpened}>
      <TipCard
        buttons={buttonsOf(props)}
        content={content}
        onClose={onClose}
        picture={{ uri: tipPicture(imgIcon) }}
        title={title}
      />
    </Dialog>
  );
}
