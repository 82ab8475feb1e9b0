interface Sent {
  wanted: string;
  since: number;
  reply: Promise<unknown>;
}

const underWay = new Map<string, Sent>();

/** In ms. What hasn't been answered by then may hang for long, on a line that is gone. */
const patience = 60_000;

function findAwaited(about: string) {
  const sent = underWay.get(about);
  return sent && performance.now() - sent.since > patience ? undefined : sent;
}

/**
 * Sends what would count twice if it were sent twice, for instance an order. Whoever has left its page and asks anew hears
 * of what is still on its way; what he has changed about it goes out behind that, for the school to judge. After a minute
 * without an answer he can send it again.
 */
export function sendOnce<T>(about: string, fields: object, send: () => Promise<T>): Promise<T> {
  const before = findAwaited(about);
  const wanted = JSON.stringify(fields);
  if (before?.wanted === wanted) return before.reply as Promise<T>;
  const next = () => send();
  const reply = before ? before.reply.then(next, next) : send();
  const sent = { wanted, since: performance.now(), reply };
  const end = () => {
    if (underWay.get(about) === sent) underWay.delete(about);
  };
  underWay.set(about, sent);
  reply.then(end, end);
  return reply;
}
