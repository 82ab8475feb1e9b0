export { appStore, createAction, dispatch, getState, registerModel } from './store';
export type { Action, Dispatch, Effects, EffectsOf, EffectTools, Model, State } from './types';
export { useSelector } from './useSelector';
