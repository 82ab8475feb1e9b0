import { useEffect, useRef, useState } from 'react';
import { showToast } from '../../../core/messages';
import { videoByPicker } from '../../../platform/pickers';
import { type LectureVideo, noVideo, sendVideo } from './lectureVideo';
import type { SubmissionParams } from './params';
import { recordingTasks, recordLecture } from './recordings';

/** The lecture's video, as long as the page is open. A newer one takes the place of the former. */
export function useLectureVideo(question: SubmissionParams) {
  const [video, setVideo] = useState<LectureVideo>(noVideo);
  const [taskOf] = useState(() => recordingTasks(question));
  const stop = useRef(() => {});
  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = false;
    return () => {
      isClosed.current = true;
      stop.current();
    };
  }, []);

  function replace(next: LectureVideo) {
    stop.current();
    setVideo(next);
  }

  return {
    video,
    remove: () => replace(noVideo),
    async pick() {
      try {
        const { path } = await videoByPicker();
        if (isClosed.current) return;
        stop.current();
        stop.current = sendVideo(path, question.userid, setVideo);
      } catch {
        showToast({ msg: '请确保本地相册权限开启,并重新选择视频' });
      }
    },
    async record() {
      const recording = await recordLecture(question);
      if (!recording || isClosed.current) return;
      replace({ step: 'recorded', recording });
      // Not lost without it: it is asked for again when the lecture is handed in.
      await taskOf(recording);
    },
    /** What is handed in of it. */
    async asFields() {
      if (video.step === 'recorded') return { video_url: '', task_temp_id: await taskOf(video.recording) };
      return { video_url: video.step === 'uploaded' ? video.address : '', task_temp_id: '' as const };
    },
  };
}
