import type { Reply } from '../../core/requests/types';
import type { HelperVideo, Id, PracticeDefaults } from '../../services/records';

// The signed-in user and the current major and subject are never part of a payload. What the saving effects send goes
// through the answer queue, so their reply may come late; only `succeeded(reply)` means saved.
declare module '../../core/store/types' {
  interface Effects {
    // Saving

    'tiku/submitChapterTestSave'(answer: {
      user_id: Id | undefined;
      id: Id;
      aliasid: Id;
      savetype: string;
      testanswer: string | null | undefined;
      qid: Id;
      strbak: boolean;
      result: string | null | undefined;
      chapterid: Id;
      answerImageUrl: string | null | undefined;
    }): Promise<Reply>;
    'tiku/errorSaveResult'(answer: {
      user_id: Id | undefined;
      question_id: Id;
      test_result: string | null | undefined;
      test_answer: string | null | undefined;
      answer_image_url: string | null | undefined;
    }): Promise<Reply>;
    'tiku/collectSaveResult'(answer: {
      user_id: Id | undefined;
      question_id: Id;
      collect_id: Id;
      test_result: string | null | undefined;
      test_answer: string | null | undefined;
      answer_image_url: string | null | undefined;
    }): Promise<Reply>;
    /** Keeps the place in recite mode; `type` is the question's `alias_id`. */
    'tiku/readTestsave'(place: { user_id: Id | undefined; id: Id; type: Id; chapterid: Id }): Promise<Reply>;

    // Practice settings

    /** Takes the automatic switches from a major's practice defaults. */
    'tiku/upDateTestSetup'(payload: { testlibModuleConfig: PracticeDefaults[] }): Promise<void>;

    // Loading, each into its field of `tiku`

    'tiku/getChapterlist'(): Promise<Reply>;
    'tiku/getChapterTestRecordData'(): Promise<Reply>;
    'tiku/getOftenErrorCurrentModeData'(payload: { isWanted(): boolean }): Promise<Reply>;
    /** How many of today's study tasks are open. */
    'tiku/getUserTaskPreGetTaskModelData'(): Promise<Reply>;
    'tiku/getHelperModelData'(): Promise<Reply<HelperVideo[]>>;
  }
}
