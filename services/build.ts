import { percentEncode } from '../core/requests/encode';
import { readAs, type Shape } from '../core/requests/shape';
import { succeeded } from '../core/requests/succeeded';
import type { Reply, RequestFunction } from '../core/requests/types';

// A service is one line: the server, the path, what goes along, and at the end what a good reply holds as `data`, with its
// shape where that is a record or a list. After that, pages need no guard against what the servers leave out.
//
//   post<'user_id' | 'content?'>(tikuRequest, '/app/note').gives<Count>()               `content` may be left out
//   get(tikuRequest, '/app/notes?subject_id={subId}&limit={limit?}').gives<Note[]>([{}])  without a `limit`, no such pair

type Value = string | number | boolean | null | undefined | readonly object[];

/** The argument of a service by the names of its fields, "?" marking what may be left out; nothing without names. */
export type Fields<Name extends string> = [Name] extends [never]
  ? void
  : { [N in Name as N extends `${string}?` ? never : N]: Value } & {
      [N in Name as N extends `${infer Optional}?` ? Optional : never]?: Value;
    };

type NamesIn<Path> = Path extends `${string}{${infer Name}}${infer Rest}` ? Name | NamesIn<Rest> : never;

type Ask<Name extends string, T = unknown> = (fields: Fields<Name>) => Promise<Reply<T>>;

export interface Service<Name extends string> extends Ask<Name> {
  gives<T>(...shape: [Extract<T, object>] extends [never] ? [] : [Shape<T>]): Ask<Name, T>;
}

/** The reply with its data read by their shape. One that isn't good stays the very one that `wasLost` knows. */
export const readReply = <T>(reply: Reply, shape: Shape<T>): Reply<T> =>
  succeeded(reply) ? { ...reply, data: readAs(shape, reply.data) as T | undefined } : (reply as Reply<T>);

export const service = <Name extends string>(ask: Ask<Name>): Service<Name> =>
  Object.assign((fields: Fields<Name>) => ask(fields), {
    gives:
      <T>(...shape: [Shape<T>?]): Ask<Name, T> =>
      async (fields) => {
        const reply = await ask(fields);
        return shape[0] ? readReply<T>(reply, shape[0]) : (reply as Reply<T>);
      },
  });

/** Sends the fields as a form. `post<string>` takes any. */
export const post = <Name extends string = never>(request: RequestFunction, path: string): Service<Name> =>
  service((fields) => request(path, { method: 'POST', body: fields as Record<string, Value> | undefined }));

function fill(path: string, fields: Record<string, unknown>) {
  return path
    .replace(/&\w+=\{(\w+)\?\}/g, (pair, name: string) => (fields[name] ? pair.replace('?', '') : ''))
    .replace(/\{(\w+)\}/g, (_, name: string) => percentEncode(String(fields[name])));
}

/** Sends the fields in the path, where it names them. */
export const get = <Path extends string>(request: RequestFunction, path: Path): Service<NamesIn<Path>> =>
  service((fields) => request(fill(path, fields as Record<string, unknown>), { method: 'GET' }));
