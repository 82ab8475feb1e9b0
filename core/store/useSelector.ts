import { useSelector as useReduxSelector } from 'react-redux';
import type { State } from './types';

/** Reads shared state in a view, which is drawn again only when the chosen value changes. */
export const useSelector = useReduxSelector.withTypes<State>();
