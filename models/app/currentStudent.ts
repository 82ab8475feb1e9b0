import { getState } from '../../core/store';

/** Who learns, and what: most calls of the question bank ask for both. */
export function currentStudent() {
  const { user, currentMajor } = getState().app;
  return { userId: user.id ?? '', subjectId: currentMajor.subjectId ?? '' };
}

export type Student = ReturnType<typeof currentStudent>;
