import { useState } from 'react';
import { type FormPicture, uploadPictures } from '../../../components/pictureUpload';
import { askToSignIn, prompt } from '../../../components/prompts';
import { useSubmission } from '../../../components/useSubmission';
import { showToast, tellFailure } from '../../../core/messages';
import { getState } from '../../../core/store';
import { sameId } from '../../../models/ids';
import type { SubmissionParams, WayToPractise } from './params';
import { useLectureVideo } from './useLectureVideo';
import { openMyComments, ways } from './ways';

const tellRefusal = tellFailure('提交失败，');

/**
 * Handed in again, a lecture that the school has taken would use up another chance. The student looks without leaving the
 * form, which would drop the lecture.
 */
const tellUnanswered = (way: WayToPractise) =>
  prompt({
    title: '温馨提示',
    content: '没有收到提交结果，您的试讲可能已经提交。请先到“我的点评”中查看，没有时再重新提交。',
    canCancel: true,
    confirmText: '去查看',
    onConfirm: () => openMyComments(way),
  });

/** What says that a step before the hand-in itself has failed. */
class Unprepared extends Error {}

async function prepared<T>(step: Promise<T>, failed: string) {
  try {
    return await step;
  } catch (error) {
    console.log(error);
    throw new Unprepared(failed);
  }
}

/** What the student fills in on a question, and handing it in. */
export function useHandIn(question: SubmissionParams) {
  const lecture = useLectureVideo(question);
  const [plan, setPlan] = useState<FormPicture>();
  const [isShared, setShared] = useState(true);
  const [isDone, setDone] = useState(false);
  const { isSending, submit } = useSubmission();

  async function send(picture: FormPicture) {
    const video = await prepared(lecture.asFields(), '视频上传失败，请重新提交');
    const [teaching_plan_url = ''] = await prepared(
      uploadPictures('userImage', [picture]),
      '提交失败，请重新提交或联系客服',
    );
    const files = { teaching_plan_url, ...video, isshare: isShared ? 0 : 1 } as const;
    return ways[question.type].handIn(question, files, getState().app.currentMajor.subjectId);
  }

  function handIn() {
    // A sign-in that has ended leaves a visitor's behind; the lecture stays here until its student is back.
    if (!sameId(getState().app.user.id, question.student)) return askToSignIn();
    const hasVideo = lecture.video.step === 'uploaded' || lecture.video.step === 'recorded';
    if (!plan || !hasVideo) return showToast({ msg: '教案文件跟试讲视频缺一不可' });
    void submit(() => send(plan), {
      onDone: () => showToast({ msg: '提交成功', duration: 1000 }),
      leadOn: () => setDone(true),
      onFailure(reply, error) {
        if (error instanceof Unprepared) showToast({ msg: error.message });
        else if (error !== undefined) tellUnanswered(question.type);
        else tellRefusal(reply);
      },
    });
  }

  return {
    form: { ...lecture, plan, setPlan, isShared, setShared, handIn },
    isSending,
    /** Handed in, and not yet led on. */
    isDone,
    close: () => setDone(false),
  };
}

export type HandInFields = ReturnType<typeof useHandIn>['form'];
