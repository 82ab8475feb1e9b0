interface Sent {
  wanted: string;
  reply: Promise<unknown>;
}

const underWay = new Map<string, Sent>();

/**
 * Sends what would count twice if it were sent twice, for instance an order. Whoever has left its page and asks anew hears
 * of what is still on its way; what he has changed about it goes out behind that, for the school to judge.
 */
export function sendOnce<T>(about: string, fields: object, send: () => Promise<T>): Promise<T> {
  const before = underWay.get(about);
  const wanted = JSON.stringify(fields);
  if (before?.wanted === wanted) return before.reply as Promise<T>;
  const next = () => send();
  const reply = before ? before.reply.then(next, next) : send();
  const sent = { wanted, reply };
  const end = () => {
    if (underWay.get(about) === sent) underWay.delete(about);
  };
  underWay.set(about, sent);
  reply.then(end, end);
  return reply;
}
