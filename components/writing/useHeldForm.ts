import { useEffect, useId, useState } from 'react';
import { observable, useObservable } from '../../core/observable';
import { useSelector } from '../../core/store';
import { sameId } from '../../models/ids';
import type { Id } from '../../services/records';
import type { Writing } from './writings';

export interface WrittenForm {
  kind: Writing;
  /** What it is written on: a later form on the same thing goes on with it. */
  about: string;
  text: string;
}

/** A form that was sent and that the school doesn't have yet, as far as the phone knows. */
interface Held {
  id: string;
  writer: Id | undefined;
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
    drop(({ form, isSending }) => !isSending && form.kind === kind && arrived.includes(form.text.trim()));
  }, [kind, shown]);
}

/**
 * A form whose content is there again when the student comes back to it, if it was sent and hasn't arrived. Until its fate
 * is known, it rests.
 */
export function useHeldForm<F extends WrittenForm>(empty: F, goesOnWith?: (earlier: F) => boolean) {
  const userId = useSelector(({ app }) => app.user.id);
  // It stays his when his sign-in ends.
  const [writer] = useState(userId);
  const isEarlier = ({ form }: Held) =>
    form.kind === empty.kind && (goesOnWith ? goesOnWith(form as F) : form.about === empty.about);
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
    /** Sends the form, unless it is on its way, and holds it until it has arrived. Says whether it was taken. */
    async hold(send: () => Promise<boolean>, fields?: Partial<F>) {
      if (held.get().some((one) => one.id === id && one.isSending)) return false;
      drop((one) => one.id === id);
      held.set([{ id, writer, form: { ...form, ...fields }, isSending: true }, ...held.get()]);
      // From now on it is shown as it is held.
      setOwn(undefined);
      const isTaken = await send();
      if (isTaken) clear();
      else change(id, { isSending: false });
      return isTaken;
    },
  };
}
