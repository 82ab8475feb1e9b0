import type { Reply } from '../core/requests/types';
import { type Service, service } from './build';

/**
 * The order server sends `code` in place of `ret`, and what it has found beside that, or alone. Whatever holds `mark`
 * is such a record, here `data` as everywhere, with its own `status`. A reply without `ret` says neither yes nor no.
 */
function translate(reply: Reply, mark: string): Reply {
  const { ret, code, msg, data, orderStatus, status: _, ...beside } = reply ?? {};
  const isFound = mark in beside;
  if (ret !== undefined || (code === undefined && !isFound)) return reply;
  const found = isFound ? { ...beside, ...(orderStatus !== undefined && { status: orderStatus }) } : data;
  return { ret: code ?? 200, msg, data: found };
}

export const translated = <Name extends string>(ask: Service<Name>, mark = 'order_no') =>
  service<Name>(async (fields) => translate(await ask(fields), mark));
