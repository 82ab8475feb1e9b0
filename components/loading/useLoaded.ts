import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useFrontCheck } from '../../core/navigation';
import { succeeded } from '../../core/requests/succeeded';
import type { Reply } from '../../core/requests/types';
import { getState } from '../../core/store';
import { answerQueue } from '../../models/answerQueue';
import { useRenewal } from './useRenewal';
import { type Failed, useRetry } from './useRetry';

export type Keys = readonly (string | number | boolean | null | undefined)[];

/** Gets the refusal, or the error where no reply came. */
export type OnFailure<T = unknown> = (reply: Reply<T>, error?: unknown) => void;

interface Rules<T> {
  /** For instance `tellFailure('…')`. Only while the page is in front: what it says belongs there. */
  onFailure?: OnFailure<T>;
  /**
   * Loads anew whenever the page comes to the front: for what the student changes on the pages that this one opens.
   * "behindAnswers": for what his answers change, too, it waits for those that are still on their way to the school.
   */
  onReturn?: boolean | 'behindAnswers';
}

export interface Loaded<T> {
  state: 'loading' | 'loaded' | 'failed';
  /** Of the newest good reply for the same keys; it stays while the page asks again, and when that fails. */
  data?: T;
  reload: () => void;
  /** It has failed with an answer of the school. */
  isRefused?: boolean;
  /** Neither an answer nor a failure has come yet. */
  isAwaited?: boolean;
  /** How many answers the school had (`answerQueue.count`) when it was asked for the data: it may lack later ones. */
  asOf?: number;
}

/** One request; a later one has a higher number. */
interface Asked {
  run: number;
  request: string;
  key: string;
  /** How many answers the school had by then. */
  answers: number;
}

interface Held<T> extends Asked {
  failed?: Failed;
  data?: T;
  /** The request that brought the data. */
  dataRun: number;
  dataAnswers?: number;
}

function hold<T>(before: Held<T> | undefined, asked: Asked, answer: { data?: T } | { failed: Failed }): Held<T> {
  const held = before?.key === asked.key ? before : { ...asked, run: 0, dataRun: 0 };
  const newest = asked.run > held.run ? { ...held, failed: undefined, ...asked } : held;
  if ('failed' in answer) return newest === held ? held : { ...newest, failed: answer.failed };
  return asked.run > held.dataRun
    ? { ...newest, data: answer.data, dataRun: asked.run, dataAnswers: asked.answers }
    : newest;
}

/** In place of a request for which the page doesn't know enough yet. */
export const nothing = async () => ({ ret: 200, data: undefined });

/**
 * Asks a server when the page is shown, when one of the keys changes, and on `reload`. Of several replies for the same
 * keys the newest good one holds. What has failed is asked for again as soon as that may help.
 */
export function useLoaded<T>(
  ask: () => Promise<Reply<T>>,
  keys: Keys = [],
  { onFailure, onReturn = false }: Rules<T> = {},
): Loaded<T> {
  const [turn, setTurn] = useState(0);
  const [held, setHeld] = useState<Held<T>>();
  const runs = useRef(0);
  /** How many answers the school had when it was asked last. */
  const answers = useRef(0);
  const isInFront = useFrontCheck();
  const followsAnswers = onReturn === 'behindAnswers';
  const key = JSON.stringify(keys);
  const request = `${turn} ${key}`;
  const reload = () => setTurn((before) => before + 1);

  const hear = useEffectEvent((asked: Asked, reply: Reply<T>, token: string | null, error?: unknown) => {
    if (asked.key !== key) return;
    const isGood = error === undefined && succeeded(reply);
    setHeld((before) =>
      hold(before, asked, isGood ? { data: reply.data } : { failed: { token, isRefused: !!reply?.ret } }),
    );
    if (!isGood && asked.run === runs.current && isInFront()) onFailure?.(reply, error);
  });
  const start = useEffectEvent(async () => {
    runs.current += 1;
    const asked = { run: runs.current, request, key, answers: 0 };
    const { access_token } = getState().app;
    try {
      if (followsAnswers) await answerQueue.flush();
      answers.current = answerQueue.count();
      asked.answers = answers.current;
      hear(asked, await ask(), access_token);
    } catch (error) {
      console.log(error);
      hear(asked, undefined, access_token, error);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each request is made once.
  useEffect(() => void start(), [request]);

  const isCurrent = held?.request === request;
  useRetry(isCurrent ? held.failed : undefined, reload);
  useRenewal(!!onReturn, reload);
  const loadAgain = useEffectEvent(reload);
  // Loaded without answers that got through meanwhile, or have not yet, it is loaded once more behind them.
  useEffect(() => {
    if (!followsAnswers || !isCurrent) return;
    if (answerQueue.count() !== answers.current) return loadAgain();
    return answerQueue.onceThrough(() => loadAgain());
  }, [followsAnswers, isCurrent]);

  const outcome = held?.failed ? 'failed' : 'loaded';
  return {
    state: isCurrent ? outcome : 'loading',
    data: held?.key === key ? held.data : undefined,
    reload,
    isRefused: held?.failed?.isRefused,
    isAwaited: held?.key !== key,
    asOf: held?.key === key ? held.dataAnswers : undefined,
  };
}
