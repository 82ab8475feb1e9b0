import { ClearAnswersDialog } from '../../../components/question/ClearAnswersDialog';
import { reloadChapters } from '../../../components/question/reloadChapters';
import { showToast, tellFailure } from '../../../core/messages';
import { succeeded } from '../../../core/requests';
import { currentStudent } from '../../../models/app/currentStudent';
import { clearChapterTestInfo } from '../../../services/practice';
import type { Chapter } from '../../../services/questions';

const tellNotCleared = tellFailure('清除失败，');

interface ClearDialogProps {
  chapter?: Chapter;
  /** Gets the chapter that it was about: by then it may be about another. */
  onClose: (chapter?: Chapter) => void;
}

/** Asks before the answers given in a chapter are cleared, and clears them. */
export const ClearDialog = ({ chapter, onClose }: ClearDialogProps) => (
  <ClearAnswersDialog
    clear={() => clearChapterTestInfo({ chaptertest_id: chapter?.chaptertest_id, user_id: currentStudent().userId })}
    mark="！"
    onClose={() => onClose(chapter)}
    outcome={{
      isDone: (reply) => succeeded(reply) && !!reply?.data?.result,
      onDone() {
        reloadChapters();
        showToast({ msg: '清除成功' });
        onClose(chapter);
      },
      onFailure(reply, error) {
        tellNotCleared(reply, error);
        // It may have been cleared all the same.
        if (error !== undefined) reloadChapters();
        onClose(chapter);
      },
    }}
    visible={!!chapter}
  />
);
