import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AnswerInput } from '../../../components/answers/AnswerInput';
import { PictureUpload } from '../../../components/answers/PictureUpload';
import { passes } from '../../../components/passes';
import { type FormPicture, uploadAnswerPictures } from '../../../components/pictureUpload';
import { askToSignIn } from '../../../components/prompts';
import { size } from '../../../components/theme';
import { useSubmission } from '../../../components/useSubmission';
import { delay } from '../../../core/delay';
import { reasonOf, showToast } from '../../../core/messages';
import { back, useParams } from '../../../core/navigation';
import { succeeded } from '../../../core/requests';
import type { Reply } from '../../../core/requests/types';
import { dispatch, useSelector } from '../../../core/store';
import { isSignedIn } from '../../../models/app/rights';
import { sameId } from '../../../models/ids';
import type { Id } from '../../../services/records';
import { holdsEmoji } from './emoji';
import { FootButton } from './FootButton';

interface AskingFormProps {
  about: { major_id: Id; subject_id: Id; parent_id?: Id };
  /** Above the field. */
  children: ReactNode;
}

const longest = 300;

/** What a student writes to the teachers. It stays as it is until they have it. */
export function AskingForm({ about, children }: AskingFormProps) {
  const { testQid } = useParams<'QuestionAnswering'>();
  const [{ value, length }, setWritten] = useState({ value: '', length: 0 });
  const [pictures, setPictures] = useState<readonly FormPicture[]>([]);
  const { isSending, submit } = useSubmission();
  const signedIn = useSelector(({ app }) => isSignedIn(app));
  const [wasSignedIn] = useState(signedIn);
  const isFollowUp = about.parent_id !== undefined;
  const label = isFollowUp ? '追问内容' : '问题描述';

  async function send(): Promise<Reply> {
    const question_images = await uploadAnswerPictures(pictures).catch(console.log);
    if (question_images === undefined) return { ret: 0 };
    const relation = testQid ? { relation_question_id: testQid } : {};
    const question = { ...about, question_desc: value, question_images, ...relation };
    const reply = await dispatch({ type: 'app/submitAnswer', payload: question });
    if (!succeeded(reply)) return reply;
    if (sameId(reply.data, 0)) return { ...reply, ret: 0 };
    showToast({ msg: '提交成功！老师将尽快给予答复！' });
    // Until the page closes, the question can't be sent again.
    await delay(1000);
    return reply;
  }

  function submitQuestion() {
    const isComplete = passes([
      [isFollowUp || !!about.subject_id, '选择学科后进行提交！'],
      [value !== '', isFollowUp ? '请输入追问内容后进行提交' : '请输入问题描述后进行提交！'],
      [!holdsEmoji(value), `${label}请不要添加表情！`],
      [length <= longest, `${label}出字数限制！ `],
      [!isSending, '正在提交中'],
    ]);
    if (!isComplete) return;
    // A visitor may ask, but not with what a student has written whose sign-in has ended: he would never see the answer.
    if (wasSignedIn && !signedIn) return askToSignIn();
    void submit(send, {
      leadOn: () => void dispatch(back()),
      onFailure: (reply, error) => showToast({ msg: reasonOf(reply, error) || '提交失败' }),
    });
  }

  return (
    <>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
      >
        {children}
        <AnswerInput
          inputPlaceholder="请详细描述你的问题"
          inputTitle="问题描述:"
          maxLength={longest}
          onChangeText={setWritten}
          textAlign="top"
        />
        <PictureUpload onChange={setPictures} pictures={pictures} />
      </ScrollView>
      <FootButton isSending={isSending} onPress={submitQuestion} text="提交" />
    </>
  );
}

const styles = StyleSheet.create({ page: { padding: size(16), gap: size(16) } });
