import type { NavigationAction, NavigationState } from '../navigation/types';

/** All shared state, a slice a model. Each model adds its slice here (`declare module`). */
export interface State {
  router: NavigationState;
}

/**
 * Every effect by the type of its action. Each model adds its own here:
 * `'app/visitorLogin'(payload: { udid: string }): Promise<User | undefined>`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the models fill it
export interface Effects {}

export type SliceName = Exclude<keyof State, 'router'>;

/** Lays fields over a slice; each named field is replaced whole. */
export type UpdateAction = {
  [S in SliceName]: { type: `${S}/updateState`; payload: Partial<State[S]> };
}[SliceName];

type PayloadOf<F> = F extends (payload: infer P) => unknown ? P : undefined;
type ResultOf<F> = F extends (...args: never[]) => infer R ? R : never;

export type EffectType = keyof Effects;
export type EffectAction<T extends EffectType = EffectType> = T extends EffectType
  ? undefined extends PayloadOf<Effects[T]>
    ? { type: T; payload?: PayloadOf<Effects[T]> }
    : { type: T; payload: PayloadOf<Effects[T]> }
  : never;

export type Action = UpdateAction | NavigationAction | EffectAction;

export interface Dispatch {
  <T extends EffectType>(action: EffectAction<T> & { type: T }): ResultOf<Effects[T]>;
  (action: UpdateAction | NavigationAction): void;
}

/** What an effect works with besides its payload. */
export interface EffectTools<S extends SliceName> {
  /** Lays fields over the model's own slice, at once. */
  update(fields: Partial<State[S]>): void;
  /** Dispatches another action. An effect that it starts is not awaited. */
  put(action: Action): void;
  select<T>(choose: (state: State) => T): T;
}

type EffectNames<S extends SliceName> = Extract<EffectType, `${S}/${string}`> extends `${S}/${infer N}` ? N : never;

/** The effects of one model: every one that it declared in `Effects`, under its name in the model. */
export type EffectsOf<S extends SliceName> = {
  [N in EffectNames<S>]: (
    payload: PayloadOf<Effects[`${S}/${N}` & EffectType]>,
    tools: EffectTools<S>,
  ) => ResultOf<Effects[`${S}/${N}` & EffectType]>;
};

export interface Model<S extends SliceName = SliceName> {
  name: S;
  initialState: State[S];
  effects: EffectsOf<S>;
}
