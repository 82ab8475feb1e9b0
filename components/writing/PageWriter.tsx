import { createContext, type ReactNode, useContext } from 'react';
import { getState, useSelector } from '../../core/store';
import { isSignedIn } from '../../models/app/rights';
import type { AppState } from '../../models/app/state';
import { sameId } from '../../models/ids';
import type { Id } from '../../services/records';
import { useNewest } from '../useNewest';

const studentOf = (app: AppState) => (isSignedIn(app) ? app.user.id : undefined);

/** The student who has been signed in while the page was open, if any. */
const Writer = createContext<Id | undefined>(undefined);

/** Around a page: what is written on it belongs to who was signed in there. */
export function PageWriter({ children }: { children: ReactNode }) {
  const writer = useNewest(useSelector(({ app }) => studentOf(app)));
  return <Writer value={writer}>{children}</Writer>;
}

/** Who has written what stands on the page, compared with who holds the phone by the time of the call. */
export function useWriter() {
  const writer = useContext(Writer);
  return {
    id: writer,
    /**
     * Whether it may go out now. A visitor may write, but not with what a student has written whose sign-in has ended: he
     * would never see the answer.
     */
    maySend: () => writer === undefined || sameId(studentOf(getState().app), writer),
    /** Another student is signed in, who is not to read it. */
    isReplaced() {
      const student = studentOf(getState().app);
      return writer !== undefined && student !== undefined && !sameId(student, writer);
    },
  };
}
