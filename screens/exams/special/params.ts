import type { Count, Id } from '../../../services/records';

/** Whether the student has the right to it, and the membership that gives it. */
export interface SpecialParams {
  isStatus?: boolean;
  pop_type?: Id;
  isType?: 'zx';
}

export interface SpecialTestParams {
  sectionId: Id;
  chapterId: Id;
}

/** The points of a section, under its name; `isSpecial` as in `SpecialSection`. */
export interface PointListParams extends SpecialTestParams {
  headName?: string;
  isSpecial: Count;
}

/** The explanation of one point, under its name. */
export interface PointExplanationParams {
  headName?: string;
  explanation?: string | null;
}
