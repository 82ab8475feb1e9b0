import type { StageLessons } from '../records';

interface Props {
  /** Nothing while it loads. */
  lessons?: StageLessons;
  /** The student has subscribed to the stage, or no longer does. */
  onChange: () => void;
}

/** What the list's header has at its right: the subscription and the downloads. */
export function HeaderTools(_: Props) {
  return null;
}
