import { ScrollView, StyleSheet } from 'react-native';
import { Loading } from '../../../components/defaultPages';
import { PushFeedback } from '../../../components/PushFeedback';
import { passes } from '../../../components/passes';
import { type FormPicture, uploadOwnPictures } from '../../../components/pictureUpload';
import { size } from '../../../components/theme';
import { isTaken } from '../../../components/useSubmission';
import { useHeldForm, type WrittenForm } from '../../../components/writing/useHeldForm';
import { useWriting } from '../../../components/writing/useWriting';
import { showToast } from '../../../core/messages';
import { useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { strictlySucceeded } from '../../../models/replies';
import { os } from '../../../platform/os';
import { AddFeedback, type FeedbackType } from '../../../services/feedback';
import type { Id } from '../../../services/records';

interface Feedback extends WrittenForm {
  pictures: readonly FormPicture[];
  type: Id;
}

/** 我要反馈. Once it is sent, the form is empty. */
export function FeedbackForm({ feedBackTypes }: { feedBackTypes: readonly FeedbackType[] }) {
  const phone = useSelector((state) => state.app.user.user_phone);
  const { form, isSending, write, send } = useHeldForm<Feedback>(useWriting('feedback'), {
    about: '',
    text: '',
    pictures: [],
    type: 0,
  });

  function submitFeedback(content: string, pictures: readonly FormPicture[], type: Id) {
    const isComplete = passes([
      [!sameId(type, 0), '请选择您要提交的问题类型'],
      [content !== '', '请填写您的建议'],
    ]);
    if (!isComplete) return;
    const ask = (img: string) => AddFeedback({ phone, img, content, product: os === 'ios' ? '1' : '2', type });
    void send(ask, {
      upload: () => uploadOwnPictures(pictures),
      isDone: (reply) => strictlySucceeded(reply) && isTaken(reply),
      onDone: () => showToast({ msg: '提交成功' }),
      // What he has written stays.
      onFailure: () => showToast({ msg: '提交失败，请重新填写提交' }),
    });
  }

  // It lies over the tabs as well.
  if (isSending) return <Loading msg="正在提交，请耐心等待..." />;
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.page}
      keyboardShouldPersistTaps="handled"
    >
      <PushFeedback
        changeImg={(change) => write((now) => ({ pictures: change(now.pictures) }))}
        changeText={(text) => write(() => ({ text }))}
        changeType={(type) => write(() => ({ type }))}
        feedBackTypes={feedBackTypes}
        imgPath={form.pictures}
        submitFeedback={submitFeedback}
        type={form.type}
        value={form.text}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: size(16) } });
