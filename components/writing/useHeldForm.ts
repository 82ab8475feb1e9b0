import { useEffect, useId, useState } from 'react';
import { observable, useObservable } from '../../core/observable';
import type { Reply } from '../../core/requests/types';
import { useSelector } from '../../core/store';
import { sameId } from '../../models/ids';
import type { Id } from '../../services/records';
import type { Sending, useWriting } from './useWriting';
import type { Writing } from './writings';

export interface WrittenForm {
  /** What it is written on: a later form on the same thing goes on with it. */
  about: string;
  text: string;
}

interface SendingForm<T, F> extends Sending<T> {
  fields?: Partial<F>;
}

/** A form that was sent and that the school doesn't have yet, as far as the phone knows. */
interface Held {
  id: string;
  writer: Id | undefined;
  kind: Writing;
  form: WrittenForm;
  isSending: boolean;
}

/** The newest first. */
const held = observable<readonly Held[]>([]);

function drop(isGone: (one: Held) => boolean) {
  if (held.get().some(isGone)) held.set(held.get().filter((one) => !isGone(one)));
}

const change = (id: string, fields: Partial<Held>) =>
  held.set(held.get().map((one) => (one.id === id ? { ...one, ...fields } : one)));

/** For a view of the student's own texts: what it shows has arrived, also where the school's answer was lost. */
export function useArrived(kind: Writing, texts: readonly (string | undefined)[] = []) {
  const shown = JSON.stringify(texts);
  useEffect(() => {
    const arrived: typeof texts = JSON.parse(shown);
    drop((one) => !one.isSending && one.kind === kind && arrived.includes(one.form.text.trim()));
  }, [kind, shown]);
}

/**
 * A form, sent by `writing`, whose content is there again when the student comes back to it, if it hasn't arrived. Until
 * its fate is known, it rests.
 */
export function useHeldForm<F extends WrittenForm>(
  writing: ReturnType<typeof useWriting>,
  empty: F,
  goesOnWith?: (earlier: F) => boolean,
) {
  const { kind } = writing;
  const userId = useSelector(({ app }) => app.user.id);
  // It stays his when his sign-in ends.
  const [writer] = useState(userId);
  const isEarlier = ({ form, ...one }: Held) =>
    one.kind === kind && (goesOnWith ? goesOnWith(form as F) : form.about === empty.about);
  const earlier = useObservable(held, (all) => all.find((one) => sameId(one.writer, writer) && isEarlier(one)));
  const newId = useId();
  const [own, setOwn] = useState<{ id: string; form: F }>();
  const { id, form } = own ?? { id: earlier?.id ?? newId, form: (earlier?.form ?? empty) as F };
  const isSending = useObservable(held, (all) => all.some((one) => one.id === id && one.isSending));

  // What the student changes in it holds; what he empties is gone.
  useEffect(() => {
    if (own?.form.text === '') drop((one) => one.id === own.id);
    else if (own) change(own.id, { form: own.form });
  }, [own]);

  function clear() {
    drop((one) => one.id === id);
    setOwn(undefined);
  }

  return {
    form,
    isSending,
    clear,
    write: (fields: (form: F) => Partial<F>) =>
      setOwn((now = { id, form }) => ({ ...now, form: { ...now.form, ...fields(now.form) } })),
    /** Sends the form with its last `fields`, unless it is on its way, and holds it until it has arrived. */
    async send<T>(ask: (uploaded: string) => Promise<Reply<T>>, { fields, ...sending }: SendingForm<T, F>) {
      if (held.get().some((one) => one.id === id && one.isSending)) return;
      const sent = { ...form, ...fields };
      drop((one) => one.id === id);
      held.set([{ id, writer, kind, form: sent, isSending: true }, ...held.get()]);
      // From now on it is shown as it is held.
      setOwn(undefined);
      if (await writing.send(ask, { text: sent.text, ...sending })) clear();
      else change(id, { isSending: false });
    },
  };
}
