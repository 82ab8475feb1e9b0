import type { Route } from '../../core/navigation';
import type { Id, User } from '../../models/app/records';
import { sameId } from '../../models/ids';

/**
 * Whether a student goes on with the pages below the sign-in instead of going home: with the lessons that asked for it,
 * or with a lecture of theirs that waits to be handed in and would be lost with its page.
 */
export const goesOnBelow = (pages: readonly Route[], user: User) =>
  pages.at(-1)?.routeName === 'Livelist' ||
  pages.some(({ routeName, params }) => routeName === 'DoQuestion' && sameId(params?.student as Id, user.id));
