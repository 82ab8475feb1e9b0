import { useState } from 'react';
import { useSubmission } from '../../../components/useSubmission';
import { showToast } from '../../../core/messages';
import { push } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import type { Id } from '../../../services/records';
import { getExample, getSpeech, type Lecture } from '../../../services/teaching';

/** Lectures to learn from: how the school gives one, and where its title stands. */
export const kinds = {
  teacher: { load: getExample, isComment: 0, title: 'example_title' },
  student: { load: getSpeech, isComment: 1, title: 'test_title' },
} as const;
export type LectureKind = keyof typeof kinds;

/** Plays a lecture, with what belongs to it below the video. */
export function watch(lecture: Lecture, kind: LectureKind) {
  const { video_url: url, id } = lecture;
  if (!url?.includes('mp4')) return showToast({ msg: '该视频格式出了小问题' });
  const { isComment, title } = kinds[kind];
  dispatch({ type: 'courseList/updateState', payload: { exampledetails: lecture } });
  const videoData = { title: lecture[title] ?? '', url, id: Number(id) };
  const place = { pageType: 'teacherDemo', sourcePage: 'teacherDemo' } as const;
  dispatch(push('NewPlayer', { ...place, handoutUrl: null, isComment, videoData }));
}

/** Fetches a lecture of a list and plays it, if the student still waits for it. */
export function useLectures(kind: LectureKind) {
  const { isSending, submit } = useSubmission();
  const [asked, setAsked] = useState<Id>();

  function load(id: Id) {
    setAsked(id);
    return kinds[kind].load({ id });
  }

  return {
    /** The one that is on its way. */
    opening: isSending ? asked : undefined,
    open: (id: Id) =>
      void submit(() => load(id), {
        isDone: (reply) => Number(reply?.ret) === 200 && !!reply?.data?.example?.video_url,
        leadOn: (data) => data?.example && watch(data.example, kind),
        onFailure: (reply) =>
          showToast({ msg: reply?.ret && !reply.data?.example ? '数据获取失败！' : '数据请求失败！' }),
      }),
  };
}
