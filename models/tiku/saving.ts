import type { EffectsOf } from '../../core/store/types';
import { answerQueue } from '../answerQueue';

/** Each puts what the user did into the answer queue and gives the server's reply, however late that comes. */
export const savingEffects = {
  submitChapterTestSave: (answer, { select }) =>
    answerQueue.add('chapterSave', {
      id: answer.id,
      alias_id: answer.aliasid,
      save_type: answer.savetype,
      testanswer: answer.testanswer,
      qid: answer.qid,
      strbak: answer.strbak,
      user_id: select((state) => state.app.user.id),
      result: answer.result,
      chapter_id: answer.chapterid,
      answer_image_url: answer.answerImageUrl,
    }),

  errorSaveResult: (answer, { select }) => {
    const { user, currentMajor } = select((state) => state.app);
    return answerQueue.add('myErrorSaveResult', { user_id: user.id, subject_id: currentMajor.subjectId, ...answer });
  },

  collectSaveResult: (answer, { select }) =>
    answerQueue.add('myCollectSaveCollectQuestion', { user_id: select((state) => state.app.user.id), ...answer }),

  readTestsave: ({ id, type, chapterid }, { select }) =>
    answerQueue.add('readTestSave', {
      id,
      test_type: type,
      user_id: select((state) => state.app.user.id),
      chapter_id: chapterid,
    }),
} satisfies Partial<EffectsOf<'tiku'>>;
