import type { RouteParams } from '../../../core/navigation';
import { succeeded } from '../../../core/requests';
import type { Reply } from '../../../core/requests/types';
import { getState } from '../../../core/store';
import { myErrorGetKnowledgeDetail } from '../../../services/mistakes';
import { getKnowledgeDetail, type KnowledgePoint, MyNoteGetKnowledgeDetail } from '../../../services/notes';

const listed = <T>(reply: Reply<T>, points: (data: T) => KnowledgePoint[] | undefined): Reply<KnowledgePoint[]> => {
  const found = succeeded(reply) && reply.data ? points(reply.data) : undefined;
  return found ? { ret: 200, data: found } : { ret: 0, msg: reply?.msg };
};

/** The knowledge points behind a question, a note or a group of mistakes. */
export async function loadPoints(source: RouteParams['KnowledgePointView']) {
  const { user, currentMajor } = getState().app;
  const userId = user.id;
  switch (source.sourcePage) {
    case 'testQuestion':
      return listed(await getKnowledgeDetail({ questionId: source.testQid, userId }), (data) => data);
    case 'knowledgeNote': {
      const { testQid: noteId, knowledgeId } = source;
      return listed(
        await MyNoteGetKnowledgeDetail({ noteId, userId, knowledgeId }),
        ({ detail_data }) => detail_data && [detail_data],
      );
    }
    case 'errorExercises': {
      const { knowledgeId } = source;
      const reply = await myErrorGetKnowledgeDetail({ subId: currentMajor.subjectId, userId, knowledgeId });
      return listed(reply, (data) => [data]);
    }
  }
}
