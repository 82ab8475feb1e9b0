import { getState } from '../../core/store';
import type { Question } from './rules';

/**
 * Whose answers, stars and tags a question takes: his with whom it was loaded, also once his sign-in has ended and a
 * visitor is in. They wait on the phone until he is back. What a visitor has loaded is for whoever is signed in.
 */
export const studentOf = (question?: Question) => question?.student ?? getState().app.user.id;
