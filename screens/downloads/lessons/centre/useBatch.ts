import { useState } from 'react';
import { askForAccess } from '../../../../components/live/liveLaunch';
import { isInLiveCloud, livePart } from '../../../../components/live/liveTime';
import { useSubmission } from '../../../../components/useSubmission';
import { showToast } from '../../../../core/messages';
import { useParams } from '../../../../core/navigation';
import { observable, useObservable } from '../../../../core/observable';
import { dispatch, getState } from '../../../../core/store';
import { fileState } from '../../../../models/downloads/fileState';
import { type DownloadQueueEntry, fileTypes } from '../../../../models/downloads/records';
import { sameId } from '../../../../models/ids';
import { type Pick, queueEntry } from './queueEntry';

const most = 3;
const tell = (msg: string) => showToast({ msg });

/** The files that the student picks, until they are queued all together. */
export function useBatch() {
  const params = useParams<'oaDownCenter'>();
  const [held] = useState(() => observable<readonly DownloadQueueEntry[]>([]));
  const batch = useObservable(held);
  const { isSending, submit } = useSubmission();

  const isPicked =
    ({ lesson, type }: Pick) =>
    (entry: DownloadQueueEntry) =>
      sameId(entry.course_id, lesson.id) && entry.type === type;

  function add(pick: Pick, liveAddress?: string) {
    // A live lesson's address arrives late.
    if (held.get().some(isPicked(pick))) return;
    if (held.get().length >= most) return tell(`最多一次下载${most}个！`);
    held.set([...held.get(), queueEntry(pick, getState().app, params, liveAddress)]);
  }

  function addLive(pick: Pick) {
    const { lesson } = pick;
    const part = livePart(lesson);
    if (!part) return tell('当前课程还未上课，暂无法下载！');
    if (!isInLiveCloud(lesson)) return;
    void submit(() => askForAccess(lesson.classroom_id, part), {
      isDone: (reply) => !!reply?.data?.download_url,
      leadOn: (access) => add(pick, access?.download_url),
      onFailure: (reply) => tell(reply?.data ? '当前课程未获取到下载数据！' : '当前课程下载路径请求失败！'),
    });
  }

  /** Picks a file, or gives it back. */
  function toggle(pick: Pick) {
    const { courseList, app } = getState();
    if (courseList.selectForDownLoad.length > 0) return tell('有正在下载的资源，完成后可添加');
    const known = { major: app.currentMajor, wanted: held.get(), records: courseList.downedFile };
    const state = fileState(pick.lesson, pick.type, known);
    if (state === 'downing') return held.set(held.get().filter((entry) => !isPicked(pick)(entry)));
    if (state === 'done') return tell('文件已下载！');
    if (held.get().length >= most) return tell(`最多一次下载${most}个！`);
    if (pick.type === fileTypes.video) return pick.lesson.video_url ? add(pick) : addLive(pick);
    if (!pick.lesson.courseWare_url) return tell('当前课程暂无讲义！');
    add(pick);
  }

  function queueAll() {
    const selectForDownLoad = [...getState().courseList.selectForDownLoad, ...held.get()];
    held.set([]);
    dispatch({ type: 'courseList/updateState', payload: { selectForDownLoad } });
  }

  return { batch, toggle, queueAll, isAsking: isSending };
}
