import type { Reply } from '../../core/requests';
import { TipsModel } from '../dialogs/TipsModel';
import type { Outcome } from '../useSubmission';
import { useClearAnswers } from './useClearAnswers';

interface ClearAnswersDialogProps<T> {
  visible: boolean;
  onClose: () => void;
  clear: () => Promise<Reply<T>>;
  outcome: Outcome<T>;
  /** The mark at the end of what it says. */
  mark?: '！';
}

/** Asks before answers are cleared, and clears them. Its opener closes it when that is done. */
export function ClearAnswersDialog<T>({ visible, onClose, clear, outcome, mark }: ClearAnswersDialogProps<T>) {
  const clearing = useClearAnswers();
  return (
    <TipsModel
      cancelText="清除记录"
      confirmText="暂不清除"
      content={`清除做题记录，但会保留错题记录、收藏记录以及添加的知识点等信息${mark ?? ''}`}
      isCancelSending={clearing.isSending}
      isModalStyle
      isOpened={visible}
      isShowCancelBtn
      onCancel={() => void clearing.clear(clear, outcome)}
      onClose={() => {
        clearing.giveUp();
        onClose();
      }}
      title="温馨提示"
    />
  );
}
