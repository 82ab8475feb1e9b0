import type { ToSign } from '../../services/agreements';

export interface SigningProps {
  isSignModal: boolean;
  signProtocolsData: readonly ToSign[];
  /** The dialog is done. */
  hideSignModal: () => void;
  /** It was opened to be read, and can be closed at any time. */
  canClose?: boolean;
}
