import { TipsModel } from '../../../components/dialogs/TipsModel';
import { useSubmission } from '../../../components/useSubmission';
import { showToast } from '../../../core/messages';
import { succeeded } from '../../../core/requests/succeeded';
import { dispatch, getState } from '../../../core/store';
import type { Chapter } from '../../../services/questions';
import { clearChapterTestInfo } from '../../../services/tikuSaving';

/** Asks before the answers given in a chapter are cleared, and clears them. */
export function ClearDialog({ chapter, onClose }: { chapter?: Chapter; onClose: () => void }) {
  const { submit } = useSubmission();
  async function clear({ chaptertest_id }: Chapter) {
    await submit(() => clearChapterTestInfo({ chaptertest_id, user_id: getState().app.user.id }), {
      isDone: (reply) => succeeded(reply) && !!reply.data?.result,
      onFailure: () => showToast({ msg: '清除失败' }),
      onDone() {
        void dispatch({ type: 'tiku/getChapterlist' });
        showToast({ msg: '清除成功' });
      },
    });
    onClose();
  }
  return (
    <TipsModel
      cancelText="清除记录"
      confirmText="暂不清除"
      content="清除做题记录，但会保留错题记录、收藏记录以及添加的知识点等信息！"
      imgIcon="tips"
      isModalStyle
      isOpened={!!chapter}
      isShowCancelBtn
      onCancel={() => chapter && void clear(chapter)}
      onClose={onClose}
      title="温馨提示"
    />
  );
}
