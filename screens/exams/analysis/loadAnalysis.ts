import { flattenSet, type Question, type QuestionSet } from '../../../components/question/rules';
import { mapData, type Reply, succeeded } from '../../../core/requests';
import { askForQuestions } from '../../../models/answerQueue';
import { currentStudent } from '../../../models/app/currentStudent';
import { sameId } from '../../../models/ids';
import { getViewErrorExam } from '../../../services/tikuReading';
import { finishedTests } from '../finishedTests';
import { analysisKinds } from './kinds';
import type { AnalysisParams } from './params';

export interface Analysis {
  set: QuestionSet;
  questions: readonly Question[];
  /** The keys of the questions answered wrong. */
  mistakes: ReadonlySet<number>;
}

/** The questions marked wrong, if the school has counted any. */
function markedWrong({ examinfo, error_count }: QuestionSet, questions: readonly Question[]) {
  const count = examinfo ? examinfo.errorcount : error_count;
  return Number(count) > 0 ? questions.filter(({ test_result }) => sameId(test_result, 2)) : [];
}

function inWrongSet({ testset }: QuestionSet, questions: readonly Question[]) {
  const wrong = new Set(flattenSet(testset).map(({ qid }) => String(qid)));
  return questions.filter(({ qid }) => wrong.has(String(qid)));
}

function analysisOf(set: QuestionSet, wrongSet: QuestionSet | undefined): Analysis {
  const questions = flattenSet(set.testset, { isParsing: true });
  const wrong = wrongSet ? inWrongSet(wrongSet, questions) : markedWrong(set, questions);
  return {
    // Notes and stars of whole papers go by the record beside the questions.
    set: { ...set, testid: set.examinfo?.id ?? set.testid },
    questions,
    mistakes: new Set(wrong.map(({ key }) => key)),
  };
}

function loadWrongSet({ testid }: AnalysisParams): Promise<Reply<QuestionSet>> {
  const { userId, subjectId } = currentStudent();
  return getViewErrorExam({ subject_id: subjectId, examtest_id: testid, user_id: userId });
}

/** A finished test to look through. Where the school doesn't name the mistakes, those marked in the test count. */
export async function loadAnalysis(params: AnalysisParams): Promise<Reply<Analysis>> {
  const { hasWrongSet } = analysisKinds[params.istest];
  const [finished, wrong] = await Promise.all([
    askForQuestions(() => finishedTests[params.istest](params, currentStudent())),
    hasWrongSet ? loadWrongSet(params).catch(console.log) : undefined,
  ]);
  const wrongSet = wrong && succeeded(wrong) ? wrong.data : undefined;
  return mapData(finished, (set) => analysisOf(set, wrongSet));
}
