import { MyModal } from '../../../components/dialogs/MyModal';
import { useSubmission } from '../../../components/useSubmission';
import { useWaitingSign } from '../../../components/useWaitingSign';
import { getState } from '../../../core/store';
import { delChapterTest } from '../../../services/chapterTests';
import type { Id } from '../../../services/records';
import { isTestDeleted } from './testRecords';

interface Props {
  /** Open while there is one. */
  test?: Id;
  onClose: () => void;
  onDeleted: (test: Id) => void;
}

/** Asks before a test is deleted; a refused deletion leaves the question open. */
export function DeleteTestDialog({ test, onClose, onDeleted }: Props) {
  const { isSending, submit } = useSubmission();
  useWaitingSign(isSending);
  const onDelete = () =>
    test !== undefined &&
    void submit(() => delChapterTest({ chaptertest_id: test, user_id: getState().app.user.id }), {
      isDone: isTestDeleted,
      onFailure: null,
      onDone() {
        onClose();
        onDeleted(test);
      },
    });
  return (
    <MyModal
      button={[
        { id: 'cancel', name: '取消', onPress: onClose },
        { id: 'delete', name: '删除', onPress: onDelete },
      ]}
      hasModalTitle
      modalMsg={[{ id: '1', content: '确定要删除当前做题记录吗？', additional_sty: { textAlign: 'center' } }]}
      modalTitle={{ title: '提醒' }}
      modalVisible={test !== undefined}
      onRequestClose={onClose}
    />
  );
}
