import { useLoaded } from '../../../components/loading/useLoaded';
import type { Reply } from '../../../core/requests';
import { currentStudent } from '../../../models/app/currentStudent';
import { sameId } from '../../../models/ids';
import {
  getEveryDayShortBoardKnowledge,
  knowledge,
  type WeakPoint,
  type WeakPoints,
} from '../../../services/lessonTests';
import type { Id } from '../../../services/records';
import type { FillWeaknessListParams } from '../params';

export const isMastered = ({ is_pass }: WeakPoint) => Number(is_pass ?? 0) !== 0;

type Page = FillWeaknessListParams['sourcePage'];

interface Source<Params> {
  load(from: Params, userId: Id | undefined): Promise<Reply<WeakPoints>>;
  /** By what a point is known there. */
  idOf(point: WeakPoint): Id;
  /** The kind of its test. */
  typeName: 'fillWeakness' | 'FillWeaknessDailyPractice';
}

/** Where weak points come from, by the page that leads to them. */
const sources: { [P in Page]: Source<Extract<FillWeaknessListParams, { sourcePage: P }>> } = {
  live: {
    load: ({ lessonId, lessonName }, userId) =>
      knowledge({ lesson_id: lessonId, lesson_name: lessonName, user_id: userId }),
    idOf: (point) => point.knowledge_id,
    typeName: 'fillWeakness',
  },
  FillWeaknessDailyPractice: {
    load: ({ testId }, userId) => getEveryDayShortBoardKnowledge({ chaptertestId: testId, userId }),
    idOf: (point) => point.id,
    typeName: 'FillWeaknessDailyPractice',
  },
};
export const sourceOf = ({ sourcePage }: { sourcePage: Page }): Source<FillWeaknessListParams> => sources[sourcePage];

/** The points of a lesson or of a day, anew after each test. */
export const useWeakPoints = (source: FillWeaknessListParams) =>
  useLoaded(() => sourceOf(source).load(source, currentStudent().userId), [], { onReturn: 'behindAnswers' });

export const findPoint = (source: FillWeaknessListParams, id: Id, points: readonly WeakPoint[] | undefined) =>
  points?.find((point) => sameId(sourceOf(source).idOf(point), id));

/** How many questions a test has at first: as many as the last one, else ten. */
export const firstCount = (available: number, last: number | undefined) => Math.min(available, last ?? 10);
