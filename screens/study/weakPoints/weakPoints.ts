import { useLoaded } from '../../../components/loading/useLoaded';
import { currentStudent } from '../../../models/app/currentStudent';
import { sameId } from '../../../models/ids';
import { getEveryDayShortBoardKnowledge, knowledge, type WeakPoint } from '../../../services/lessonTests';
import type { Id } from '../../../services/records';
import type { FillWeaknessListParams } from '../params';

/** By what a point is known where it comes from. */
export const pointId = ({ sourcePage }: FillWeaknessListParams, point: WeakPoint) =>
  sourcePage === 'live' ? point.knowledge_id : point.id;

export const isMastered = ({ is_pass }: WeakPoint) => Number(is_pass ?? 0) !== 0;

function load(source: FillWeaknessListParams) {
  const { userId } = currentStudent();
  return source.sourcePage === 'live'
    ? knowledge({ lesson_id: source.lessonId, lesson_name: source.lessonName, user_id: userId })
    : getEveryDayShortBoardKnowledge({ chaptertestId: source.testId, userId });
}

/** The points of a lesson or of a day, anew after each test. */
export const useWeakPoints = (source: FillWeaknessListParams) => useLoaded(() => load(source), [], { onReturn: true });

export const findPoint = (source: FillWeaknessListParams, id: Id, points: readonly WeakPoint[] | undefined) =>
  points?.find((point) => sameId(pointId(source, point), id));

/** How many questions a test has at first: as many as the last one, else ten. */
export const firstCount = (available: number, last: number | undefined) => Math.min(available, last ?? 10);
