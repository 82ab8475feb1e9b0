import { createContext, type ReactNode, useContext, useState } from 'react';
import { getState, useSelector } from '../../core/store';
import { isSignedIn } from '../../models/app/rights';

/** Whether a student has been signed in while the page was open. */
const HadStudent = createContext(false);

/** Around a page: what is written on it belongs to who was signed in there. */
export function PageWriter({ children }: { children: ReactNode }) {
  const signedIn = useSelector(({ app }) => isSignedIn(app));
  const [hadStudent, setHadStudent] = useState(signedIn);
  if (signedIn && !hadStudent) setHadStudent(true);
  return <HadStudent value={hadStudent}>{children}</HadStudent>;
}

/**
 * Gives whether what is written on the page may go out now. A visitor may write, but not with what a student has written
 * whose sign-in has ended: he would never see the answer.
 */
export function useWriterCheck() {
  const hadStudent = useContext(HadStudent);
  return () => !hadStudent || isSignedIn(getState().app);
}
