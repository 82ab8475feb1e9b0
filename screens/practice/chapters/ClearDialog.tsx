import { useState } from 'react';
import { TipsModel } from '../../../components/dialogs/TipsModel';
import { showToast } from '../../../core/messages';
import { succeeded } from '../../../core/requests/succeeded';
import { dispatch, getState } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import type { Chapter } from '../../../services/questions';
import { clearChapterTestInfo } from '../../../services/tikuSaving';

async function clear({ chaptertest_id }: Chapter) {
  // Answers still on their way would otherwise come after it and stay.
  await answerQueue.flush();
  const reply = await clearChapterTestInfo({ chaptertest_id, user_id: getState().app.user.id }).catch(console.log);
  const isCleared = succeeded(reply || undefined) && !!reply?.data?.result;
  if (isCleared) void dispatch({ type: 'tiku/getChapterlist' });
  showToast({ msg: isCleared ? '清除成功' : '清除失败' });
}

/** Asks before the answers given in a chapter are cleared, and clears them. */
export function ClearDialog({ chapter, onClose }: { chapter?: Chapter; onClose: () => void }) {
  const [isClearing, setClearing] = useState(false);
  const onClear = async () => {
    if (!chapter || isClearing) return;
    setClearing(true);
    await clear(chapter);
    setClearing(false);
    onClose();
  };
  return (
    <TipsModel
      cancelText="清除记录"
      confirmText="暂不清除"
      content="清除做题记录，但会保留错题记录、收藏记录以及添加的知识点等信息！"
      imgIcon="tips"
      isModalStyle
      isOpened={!!chapter}
      isShowCancelBtn
      onCancel={() => void onClear()}
      onClose={onClose}
      title="温馨提示"
    />
  );
}
