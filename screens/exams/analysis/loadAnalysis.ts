import { flattenSet, type Question, type QuestionSet } from '../../../components/question/rules';
import { mapData, type Reply, succeeded } from '../../../core/requests';
import { askForQuestions } from '../../../models/answerQueue';
import { currentStudent } from '../../../models/app/currentStudent';
import { sameId } from '../../../models/ids';
import { getViewErrorExam } from '../../../services/papers';
import { finishedTests } from '../finishedTests';
import { analysisKinds } from './kinds';
import type { AnalysisParams } from './params';

export interface Analysis {
  set: QuestionSet;
  questions: readonly Question[];
  /** The keys of the questions answered wrong; of a paper, the school may name them later than the paper itself. */
  mistakes: Promise<ReadonlySet<number>>;
}

const markedWrong = (questions: readonly Question[]) => questions.filter(({ test_result }) => sameId(test_result, 2));

/** Other tests than papers have mistakes only where the school has counted any. */
function countedWrong({ examinfo, error_count }: QuestionSet, questions: readonly Question[]) {
  const count = examinfo ? examinfo.errorcount : error_count;
  return Number(count) > 0 ? markedWrong(questions) : [];
}

function inWrongSet({ testset }: QuestionSet, questions: readonly Question[]) {
  const wrong = new Set(flattenSet(testset).map(({ qid }) => String(qid)));
  return questions.filter(({ qid }) => wrong.has(String(qid)));
}

/** A paper's mistakes as the school names them. Where it doesn't, those marked in the paper count. */
async function mistakesOfPaper({ testid }: AnalysisParams): Promise<(questions: readonly Question[]) => Question[]> {
  const { userId, subjectId } = currentStudent();
  const asked = { subject_id: subjectId, examtest_id: testid, user_id: userId };
  const reply = await getViewErrorExam(asked).catch(console.log);
  const wrongSet = reply && succeeded(reply) ? reply.data : undefined;
  return (questions) => (wrongSet ? inWrongSet(wrongSet, questions) : markedWrong(questions));
}

/** A finished test to look through. */
export async function loadAnalysis(params: AnalysisParams): Promise<Reply<Analysis>> {
  const wrongIn = analysisKinds[params.istest].hasWrongSet ? mistakesOfPaper(params) : undefined;
  const finished = await askForQuestions(() => finishedTests[params.istest](params, currentStudent()));
  return mapData(finished, (set) => {
    const questions = flattenSet(set.testset, { isParsing: true });
    const find = async () => (wrongIn ? (await wrongIn)(questions) : countedWrong(set, questions));
    return {
      // Notes and stars of whole papers go by the record beside the questions.
      set: { ...set, testid: set.examinfo?.id ?? set.testid },
      questions,
      mistakes: find().then((wrong) => new Set(wrong.map(({ key }) => key))),
    };
  });
}
