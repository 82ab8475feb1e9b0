import { useState } from 'react';
import { AnswerMajorModal } from '../../../components/dialogs/AnswerMajorModal';
import { type Loaded, nothing, useLoaded } from '../../../components/loading/useLoaded';
import { useWaitingSign } from '../../../components/useWaitingSign';
import { reasonOf, showToast } from '../../../core/messages';
import type { Reply } from '../../../core/requests/types';
import { dispatch, useSelector } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { getSubjectByMajor } from '../../../services/majors';
import type { Id, Major } from '../../../services/records';

export interface Wanted {
  majorId: Id | null;
  /** The place of its college among all colleges. */
  collegeIndex: number;
  /** The subject to begin with. */
  subjectId: Id | 'all' | null;
}

/** A major with its subjects, and how it was asked for. */
export interface ChosenMajor extends Wanted {
  major: Major;
}

const failed = '获取专业数据失败';
const tell = (reply: Reply, error?: unknown) =>
  showToast({ msg: error === undefined ? failed : `${failed}err-${reasonOf(reply, error)}` });

async function loadMajor(majorId: Id): Promise<Reply<Major>> {
  const reply = await getSubjectByMajor({ major_id: majorId });
  return reply?.data ? reply : { ret: 0 };
}

/**
 * The major that a page of questions is about: the student's current one, unless it begins elsewhere (a place, or the
 * major that turns out to be wanted) or he chooses another. Until that has come, the page keeps the one it had, and the
 * `chooser` stays open.
 */
export function useMajorChoice(start?: Wanted, elsewhere?: Id) {
  const colleges = useSelector((state) => state.app.AllMajorInfo);
  const { majorId, collectId, subjectId } = useSelector((state) => state.app.currentMajor);
  const [choice, setChoice] = useState(start);
  const [last, setHeld] = useState<ChosenMajor>();
  const [isOpen, setOpen] = useState(false);
  const college = colleges.findIndex(({ id, majors }) =>
    elsewhere ? majors.some((major) => sameId(major.id, elsewhere)) : sameId(id, collectId),
  );
  const usual = elsewhere ? { majorId: elsewhere, subjectId: 'all' as const } : { majorId, subjectId };
  const wanted = choice ?? { ...usual, collegeIndex: Math.max(0, college) };
  const { state, data, reload } = useLoaded(
    () => (wanted.majorId ? loadMajor(wanted.majorId) : nothing()),
    [wanted.majorId],
    { onFailure: tell },
  );
  // Nobody has chosen the one that was loaded before it was known where to begin.
  const held = choice || sameId(last?.majorId, wanted.majorId) ? last : undefined;
  useWaitingSign(!!held && state === 'loading');
  if (data && data !== last?.major) {
    setHeld({ ...wanted, major: data });
    setOpen(false);
  }

  const loaded: Loaded<ChosenMajor> = { state: wanted.majorId ? state : 'loading', data: held, reload };
  return {
    held,
    loaded,
    choose() {
      if (colleges.length === 0) dispatch({ type: 'app/getCollegesWithMajors' }).catch(console.log);
      setOpen(true);
    },
    chooser: held && (
      <AnswerMajorModal
        AllMajorInfo={colleges}
        closeMajorModal={() => {
          setOpen(false);
          if (state === 'failed') setChoice(held);
        }}
        collegeIndex={held.collegeIndex}
        getSubjectCallBack={(id, collegeIndex) => {
          setChoice({ majorId: id, collegeIndex, subjectId: 'all' });
          if (sameId(id, wanted.majorId)) reload();
        }}
        isMajorModal={isOpen}
        majorId={held.major.id}
      />
    ),
  };
}
