import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { request } from 'node:http';
import { join } from 'node:path';
import { encodeForm } from '../core/requests/encode';

const open = `import { startSchool } from './server.ts'; console.log((await startSchool({ port: 0 })).port);`;

/** For a test file: a school in a process of its own, and how to ask it. */
export function openForTests() {
  let school: ChildProcess;
  let address = '';
  let token = '';

  beforeAll(async () => {
    const node = join(__dirname, '../node_modules/.bin/node');
    school = spawn(node, ['--input-type=module', '-e', open], { cwd: __dirname, stdio: ['ignore', 'pipe', 'inherit'] });
    const [port] = await once(school.stdout as NodeJS.ReadableStream, 'data');
    address = `http://localhost:${Number(port)}`;
  });
  afterAll(() => school.kill());

  /** The phones' `fetch` has nothing to do with these tests, so they speak HTTP themselves. */
  async function send(path: string, body: string, headers: object = {}) {
    const sent = request(address + path, { method: 'POST', headers: { ...headers } }).end(body);
    const [reply] = await once(sent, 'response');
    let text = '';
    for await (const part of reply) text += part;
    return JSON.parse(text);
  }

  const ask = (path: string, body: object = {}, authorization = token) =>
    send(path, encodeForm(body), authorization ? { authorization } : {});

  return {
    ask,
    /** The HTTP status for a web page that gives an order. */
    async tellFrom(origin: string, path: string) {
      const [reply] = await once(
        request(address + path, { method: 'POST', headers: { origin } }).end('{}'),
        'response',
      );
      reply.resume();
      return reply.statusCode;
    },
    /** How much of a file arrived, and whether that is all of it. */
    async fetchFile(path: string) {
      const [reply] = await once(request(address + path).end(), 'response');
      let size = 0;
      try {
        for await (const part of reply) size += part.length;
      } catch {}
      return { status: reply.statusCode, size, isWhole: reply.complete };
    },
    tell: (order: object) => send('/control', JSON.stringify(order)),
    /** As the phone's payment service tells the school. */
    tellPaid: (payment: object) => send('/log', JSON.stringify({ service: 'wechat', call: 'paid', ...payment })),
    /** From then on the student asks. */
    async signIn(user_name: string) {
      const { data } = await ask('/user/auth/appLogin', { user_name, user_pass: 'abc123' }, '');
      token = data.tokens.tokens.access_token;
      return token;
    },
  };
}
