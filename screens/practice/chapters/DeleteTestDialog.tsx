import { useState } from 'react';
import { MyModal } from '../../../components/dialogs/MyModal';
import { getState } from '../../../core/store';
import type { Id } from '../../../services/records';
import { delChapterTest } from '../../../services/tikuSaving';
import { isTestDeleted } from './testRecords';

async function deleteTest(test: Id) {
  return isTestDeleted(await delChapterTest({ chaptertest_id: test, user_id: getState().app.user.id }));
}

interface Props {
  /** Open while there is one. */
  test?: Id;
  onClose: () => void;
  onDeleted: () => void;
}

/** Asks before a test is deleted; a refused deletion leaves the question open. */
export function DeleteTestDialog({ test, onClose, onDeleted }: Props) {
  const [isDeleting, setDeleting] = useState(false);
  const onDelete = async () => {
    if (test === undefined || isDeleting) return;
    setDeleting(true);
    const isDeleted = await deleteTest(test).catch(console.log);
    setDeleting(false);
    if (!isDeleted) return;
    onClose();
    onDeleted();
  };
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
