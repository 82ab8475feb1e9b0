import type { Reply } from '../../core/requests';
import { answerQueue } from '../../models/answerQueue';
import { TipsModel } from '../dialogs/TipsModel';
import { type Outcome, useSubmission } from '../useSubmission';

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
  const { submit } = useSubmission();
  async function clearAll() {
    // Answers still on their way would otherwise come after it and stay.
    await answerQueue.flush();
    return clear();
  }
  return (
    <TipsModel
      cancelText="清除记录"
      confirmText="暂不清除"
      content={`清除做题记录，但会保留错题记录、收藏记录以及添加的知识点等信息${mark ?? ''}`}
      isModalStyle
      isOpened={visible}
      isShowCancelBtn
      onCancel={() => void submit(clearAll, outcome)}
      onClose={onClose}
      title="温馨提示"
    />
  );
}
