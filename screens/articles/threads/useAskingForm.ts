import type { FormPicture } from '../../../components/pictureUpload';
import { isWrittenOver } from '../../../components/writing/typing';
import { useHeldForm, type WrittenForm } from '../../../components/writing/useHeldForm';
import { useWriting } from '../../../components/writing/useWriting';
import { useParams } from '../../../core/navigation';
import type { Id } from '../../../services/records';
import type { Wanted } from './useMajorChoice';

interface Asked extends WrittenForm {
  pictures: readonly FormPicture[];
  /** The `qid` of the question-bank question that it is about. */
  testQid: Id | null;
  /** Under what it was asked. */
  place?: Wanted;
}

/** What a student asks the teachers. From the list of his questions he goes on with any that didn't get through. */
export function useAskingForm() {
  const { parentId, testQid = null } = useParams<'QuestionAnswering'>();
  const about = `${parentId ?? testQid}`;
  const held = useHeldForm<Asked>(
    useWriting(parentId ? 'followUp' : 'question'),
    { about, text: '', pictures: [], testQid },
    (earlier) => earlier.about === about || (!parentId && !testQid),
  );
  return {
    ...held,
    /** Who writes over an earlier question asks another, which isn't about what that one was about. */
    writeText: (text: string) =>
      held.write((now) => ({ text, ...(isWrittenOver(now.text, text) && { about, testQid }) })),
  };
}

export type AskingFields = ReturnType<typeof useAskingForm>;
