import { percentEncode } from '../core/requests/encode';
import type { Reply, RequestFunction } from '../core/requests/types';

// A service is one line: the server, the path, what goes along, and at the end what a good reply holds as `data`.
// Where that last type is missing, the caller names it: `getRank<Rank>({ … })`.
//
//   post<'user_id' | 'content?'>(tikuRequest, '/app/note')<Note>              `content` may be left out
//   get(tikuRequest, '/app/notes?subject_id={subId}&limit={limit?}')<Note[]>  without a `limit`, no such pair

type Value = string | number | boolean | null | undefined | readonly object[];

/** The argument of a service by the names of its fields, "?" marking what may be left out; nothing without names. */
export type Fields<Name extends string> = [Name] extends [never]
  ? void
  : { [N in Name as N extends `${string}?` ? never : N]: Value } & {
      [N in Name as N extends `${infer Optional}?` ? Optional : never]?: Value;
    };

type NamesIn<Path> = Path extends `${string}{${infer Name}}${infer Rest}` ? Name | NamesIn<Rest> : never;

export type Service<Name extends string> = <T = unknown>(fields: Fields<Name>) => Promise<Reply<T>>;

/** Sends the fields as a form. `post<string>` takes any. */
export const post =
  <Name extends string = never>(request: RequestFunction, path: string): Service<Name> =>
  (fields) =>
    request(path, { method: 'POST', body: fields as Record<string, Value> | undefined });

function fill(path: string, fields: Record<string, unknown>) {
  return path
    .replace(/&\w+=\{(\w+)\?\}/g, (pair, name: string) => (fields[name] ? pair.replace('?', '') : ''))
    .replace(/\{(\w+)\}/g, (_, name: string) => percentEncode(String(fields[name])));
}

/** Sends the fields in the path, where it names them. */
export const get =
  <Path extends string>(request: RequestFunction, path: Path): Service<NamesIn<Path>> =>
  (fields) =>
    request(fill(path, fields as Record<string, unknown>), { method: 'GET' });
