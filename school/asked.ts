import type { Account, School } from './school.ts';

export type Field = string | Fields;
export interface Fields {
  [name: string]: Field | undefined;
}

/** A refused request: the envelope's code and the text for the user. */
export class Refusal extends Error {
  readonly ret: number;
  constructor(message: string, ret = 400) {
    super(message);
    this.ret = ret;
  }
}

/** A reply that is sent as it stands, without the envelope. */
export class Plain {
  readonly body: string | Buffer | object;
  readonly type: string;
  readonly status: number;
  constructor(body: string | Buffer | object, type = 'application/json; charset=utf-8', status = 200) {
    this.body = body;
    this.type = type;
    this.status = status;
  }
}

const emptyFields = (): Fields => Object.create(null);

/** Reads a form or a query; `save[0][ans]=A` becomes a record in a record. */
export function readForm(form: string): Fields {
  const fields = emptyFields();
  for (const [key, value] of new URLSearchParams(form)) {
    const names = key.replaceAll(']', '').split('[');
    const last = names.pop() ?? '';
    let record = fields;
    for (const name of names) {
      let inner = record[name];
      if (typeof inner !== 'object') {
        inner = emptyFields();
        record[name] = inner;
      }
      record = inner;
    }
    record[last] = value;
  }
  return fields;
}

/** One request as the answers read it. */
export class Asked {
  readonly school: School;
  /** The address behind the server's own, with the `service` or `s` that names the call. */
  readonly path: string;
  readonly fields: Fields;
  readonly authorization: string;
  /** The address under which the client reached the school. */
  readonly origin: string;
  readonly body: Buffer;
  #account: Account | undefined;

  constructor(
    request: Pick<Asked, 'school' | 'path' | 'fields' | 'authorization' | 'origin' | 'body'>,
    account?: Account,
  ) {
    this.school = request.school;
    this.path = request.path;
    this.fields = request.fields;
    this.authorization = request.authorization;
    this.origin = request.origin;
    this.body = request.body;
    this.#account = account;
  }

  /** Whose token came with the request. */
  get account(): Account {
    if (!this.#account) throw new Refusal('您还没有登录，请先登录后再进行操作!', 419);
    return this.#account;
  }

  /** A field that may be left out. */
  optional(name: string) {
    const value = this.fields[name];
    return typeof value === 'string' && value !== 'undefined' && value !== 'null' ? value : '';
  }

  /** A field that the answer needs. */
  text(name: string) {
    const value = this.optional(name);
    if (value === '') throw new Refusal(`缺少参数：${name}`);
    return value;
  }

  number(name: string) {
    const value = Number(this.text(name));
    if (Number.isNaN(value)) throw new Refusal(`参数错误：${name}`);
    return value;
  }

  list(name: string): Fields[] {
    const value = this.fields[name];
    return typeof value === 'object' ? Object.values(value).filter((entry) => typeof entry === 'object') : [];
  }
}

export type Answer = (asked: Asked) => unknown;
export type Answers = Record<string, Answer>;
