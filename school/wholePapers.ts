import { findChapter, type Kind, kinds, type Question, questionsOf } from './questions.ts';
import type { Study } from './study.ts';

/** What a mock test drawn from the whole subject counts as. */
export const mockPaper = 0;

/** A paper's id on the wire holds its subject too. */
export const paperOf = (subject: number, paper: number) => subject * 100 + paper;
export const subjectOfPaper = (paper: number) => Math.floor(paper / 100);

/** The papers about one chapter; all others go through the whole subject. */
const chapterOfPaper: Record<number, number> = { 3171: 3101, 3172: 3102, 3175: 3103 };

/** A paper's questions: all papers of a subject are built alike, and each leaves out others of its questions. */
export function questionsFor(subject: number, paper: number) {
  const chapter = findChapter(chapterOfPaper[paperOf(subject, paper)] ?? 0);
  const questions = chapter?.questions ?? questionsOf(subject);
  return (Object.keys(kinds) as Kind[]).flatMap((kind) => {
    const all = questions.filter((question) => question.kind === kind);
    return all.filter((_, index) => (index + paper) % all.length < kinds[kind].inPaper);
  });
}

export const fullScore = (questions: Question[]) => questions.reduce((sum, { kind }) => sum + kinds[kind].score, 0);

/** The finished tests of a paper, the newest first. */
export const taken = (study: Study, paper: number) =>
  study.tests.filter((test) => test.end && test.paper === paper).reverse();

/** The finished mock tests of a subject, the newest first. */
export const mocksOf = (study: Study, subject: number) =>
  taken(study, mockPaper).filter(({ questions }) => questions[0]?.chapter.subject === subject);
