import type { Route } from '../../core/navigation';
import { wereInterrupted } from '../../core/pages';
import type { User } from '../../services/records';

/**
 * Whether a student goes on with the pages below the sign-in instead of going home: with the lessons that asked for it,
 * unless another student had opened them, or with what he was doing when his sign-in was ended, which would be lost with
 * its page. At a start he was doing nothing.
 */
export const goesOnBelow = (pages: readonly Route[], { id }: User) =>
  pages[0]?.routeName === 'HomeNavigator' &&
  (wereInterrupted(pages, id) || (pages.at(-1)?.routeName === 'Livelist' && !wereInterrupted(pages)));
