import { type ReactNode, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { FootedForm } from '../../../components/FootedForm';
import { FormFields } from '../../../components/FormFields';
import { passes } from '../../../components/passes';
import { uploadAnswerPictures } from '../../../components/pictureUpload';
import { size } from '../../../components/theme';
import { delay } from '../../../core/delay';
import { reasonOf, showToast } from '../../../core/messages';
import { back } from '../../../core/navigation';
import { succeeded } from '../../../core/requests';
import type { Reply } from '../../../core/requests/types';
import { dispatch } from '../../../core/store';
import { sameId } from '../../../models/ids';
import type { Id } from '../../../services/records';
import { AnswerInput } from './cards/AnswerInput';
import { PictureUpload } from './cards/PictureUpload';
import { holdsEmoji } from './emoji';
import { FootButton } from './FootButton';
import type { AskingFields } from './useAskingForm';
import type { Wanted } from './useMajorChoice';

interface AskingFormProps {
  about: { major_id: Id; subject_id: Id; parent_id?: Id };
  /** Of a new question. */
  place?: Wanted;
  fields: AskingFields;
  /** Above the field. */
  children: ReactNode;
}

const longest = 300;

/** What a student writes to the teachers. It stays as it is until they have it. */
export function AskingForm({ about, place, fields, children }: AskingFormProps) {
  const { form, isSending, write, writeText, send } = fields;
  const { text, pictures, testQid } = form;
  const value = text.trim();
  const isFollowUp = !!about.parent_id;
  const isTaken = useRef(false);
  const label = isFollowUp ? '追问内容' : '问题描述';

  async function ask(question_images: string): Promise<Reply> {
    const relation = testQid ? { relation_question_id: testQid } : {};
    const question = { ...about, question_desc: value, question_images, ...relation };
    const reply = await dispatch({ type: 'app/submitAnswer', payload: question });
    if (!succeeded(reply)) return reply;
    if (sameId(reply.data, 0)) return { ...reply, ret: 0 };
    showToast({ msg: '提交成功！老师将尽快给予答复！' });
    // Until the page closes, the question can't be sent again.
    isTaken.current = true;
    await delay(1000);
    isTaken.current = false;
    return reply;
  }

  function submitQuestion() {
    // "正在提交中" would take the place of the good news.
    if (isTaken.current) return;
    const isComplete = passes([
      [isFollowUp || !!about.subject_id, '选择学科后进行提交！'],
      [value !== '', isFollowUp ? '请输入追问内容后进行提交' : '请输入问题描述后进行提交！'],
      [!holdsEmoji(value), `${label}请不要添加表情！`],
      [text.length <= longest, `${label}出字数限制！ `],
      [!isSending, '正在提交中'],
    ]);
    if (!isComplete) return;
    void send(ask, {
      fields: { place },
      text: value,
      upload: () => uploadAnswerPictures(pictures),
      leadOn: () => void dispatch(back()),
      onFailure: (reply, error) => showToast({ msg: reasonOf(reply, error) || '提交失败' }),
    });
  }

  return (
    <FootedForm foot={<FootButton isSending={isSending} onPress={submitQuestion} text="提交" />} style={styles.page}>
      <FormFields isSending={isSending} style={styles.form}>
        {children}
        <AnswerInput
          inputPlaceholder="请详细描述你的问题"
          inputTitle="问题描述:"
          maxLength={longest}
          onChangeText={(written) => writeText(written.text)}
          text={text}
          textAlign="top"
        />
        <PictureUpload
          onChange={(change) => write((now) => ({ pictures: change(now.pictures) }))}
          pictures={pictures}
        />
      </FormFields>
    </FootedForm>
  );
}

const styles = StyleSheet.create({ page: { padding: size(16) }, form: { gap: size(16) } });
