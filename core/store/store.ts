import { applyMiddleware, legacy_createStore, type Middleware, type Reducer, type UnknownAction } from 'redux';
import { routerReducer } from '../navigation/reducer';
import { createRouteMonitorMiddleware } from '../studyTime/middleware';
import type { Action, Dispatch, Model, SliceName, State } from './types';

type AnyModel = { name: SliceName; initialState: object; effects: object };
type AnyEffect = (payload: unknown, tools: object) => unknown;

const models = new Map<string, AnyModel>();

function reduceSlice(model: AnyModel, slice: object = model.initialState, action: UnknownAction): object {
  return action.type === `${model.name}/updateState` ? { ...slice, ...(action.payload as object) } : slice;
}

const rootReducer: Reducer<State> = (state, action) => {
  const next: Record<string, unknown> = { router: routerReducer(state?.router, action as Action) };
  for (const model of models.values()) {
    next[model.name] = reduceSlice(model, state?.[model.name], action);
  }
  const unchanged = state && Object.keys(next).every((name) => next[name] === state[name as keyof State]);
  return unchanged ? state : (next as unknown as State);
};

function findEffect(type: string): [AnyModel, AnyEffect] | undefined {
  const [slice = '', name = ''] = type.split('/');
  const model = models.get(slice);
  const effect = model && (model.effects as Record<string, AnyEffect>)[name];
  return effect && [model, effect];
}

async function runEffect(model: AnyModel, effect: AnyEffect, payload: unknown) {
  return effect(payload, {
    update: (fields: object) => dispatch({ type: `${model.name}/updateState`, payload: fields } as never),
    put: (action: Action) => void dispatch(action as never),
    select: <T>(choose: (state: State) => T) => choose(getState()),
  });
}

/** Starts an effect when its action has passed the other middlewares; such an action reaches no reducer. */
const effectMiddleware: Middleware = () => (next) => (action) => {
  const { type, payload } = action as UnknownAction;
  const found = findEffect(type);
  if (!found) return next(action);
  const result = runEffect(...found, payload);
  // Also keeps a failure that nobody awaits from being an unhandled rejection.
  result.catch((error: unknown) => console.log('onError', error));
  return result;
};

const store = legacy_createStore(rootReducer, applyMiddleware(createRouteMonitorMiddleware(), effectMiddleware));

export const dispatch = store.dispatch as unknown as Dispatch;
export const getState = () => store.getState();

/** The store object. Screens read it with `useSelector`; code outside them takes `dispatch` and `getState`. */
export const appStore = { getStore: () => store };

/** Adds a model with its slice. A model that is registered already stays as it is. */
export function registerModel(model: { [S in SliceName]: Model<S> }[SliceName]) {
  if (models.has(model.name)) return;
  models.set(model.name, model);
  store.dispatch({ type: '@@model', payload: model.name });
}

/** An action's builder by its type: `createAction('app/updateState')({ user })`. */
export const createAction =
  <T extends Action['type']>(type: T) =>
  (payload: Extract<Action, { type: T }>['payload']) =>
    ({ type, payload }) as unknown as Extract<Action, { type: T }>;
