import type { EffectsOf } from '../../core/store/types';
import { answerQueue } from '../answerQueue';

/** Each puts what the user did into the answer queue and gives the server's reply, however late that comes. */
export const savingEffects = {
  submitChapterTestSave: (answer) =>
    answerQueue.add('chapterSave', {
      id: answer.id,
      alias_id: answer.aliasid,
      save_type: answer.savetype,
      testanswer: answer.testanswer,
      qid: answer.qid,
      strbak: answer.strbak,
      user_id: answer.user_id,
      result: answer.result,
      chapter_id: answer.chapterid,
      answer_image_url: answer.answerImageUrl,
    }),

  errorSaveResult: (answer, { select }) => {
    const { subjectId } = select((state) => state.app.currentMajor);
    return answerQueue.add('myErrorSaveResult', { subject_id: subjectId, ...answer });
  },

  collectSaveResult: (answer) => answerQueue.add('myCollectSaveCollectQuestion', answer),

  readTestsave: ({ user_id, id, type, chapterid }) =>
    answerQueue.add('readTestSave', { id, test_type: type, user_id, chapter_id: chapterid }),
} satisfies Partial<EffectsOf<'tiku'>>;
