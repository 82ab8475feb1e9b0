/*
 * Plays several services over HTTP from one school kept in memory, and lets whoever tests a client
 * steer it while it runs. The request handler and the control function share the school, the
 * instructions and the log inside startSchool. A request passes the origin check, then either
 * steers or reads the school or becomes an address, which is matched with an instruction, logged
 * and looked up in the table of answers; send writes the result. Instructions can cut this path
 * short at several points, so the order of steps in handle decides what the school has already
 * noted or changed by then.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { accountCheck } from './answers/accountEnd.ts';
import { user } from './answers/accounts.ts';
import { addressBook } from './answers/addresses.ts';
import { adverts } from './answers/adverts.ts';
import { accountPages } from './answers/articlePages.ts';
import { content } from './answers/articles.ts';
import { course } from './answers/course.ts';
import { gateway } from './answers/gateway.ts';
import { goodsServer } from './answers/goodsServer.ts';
import { main } from './answers/main.ts';
import { messages } from './answers/messages.ts';
import { orderServer } from './answers/orderServer.ts';
import { pages } from './answers/pages.ts';
import { paperAgreements } from './answers/paperAgreements.ts';
import { profile } from './answers/profile.ts';
import { questionBank } from './answers/questionBank.ts';
import { teacherArticles } from './answers/teacherPages.ts';
import { teaching } from './answers/teaching.ts';
import { upload } from './answers/upload.ts';
import { type Answers, Asked, type Fields, Plain, Refusal, readForm } from './asked.ts';
import { sentCarelessly } from './careless.ts';
import { versions } from './data/versions.ts';
import { sendFile } from './files.ts';
import { type Instruction, openInstructions } from './instructions.ts';
import { closeGroups, fillGroups, notePayment } from './mall/checkout.ts';
import { openSchool, ownerOf, type School } from './school.ts';

/** The servers, each at an address of its own; of two that fit a request, the first answers. */
const servers: [address: string, answers: Answers][] = [
  ['/gateway/testlibv4', questionBank],
  ['/gateway', gateway],
  ['/user', { ...user, ...profile, ...accountCheck, ...addressBook, ...paperAgreements }],
  ['/course', course],
  ['/content', { ...content, ...accountPages, ...teacherArticles }],
  ['/teaching', teaching],
  ['/adverts', { ...adverts, ...messages }],
  ['/goods', goodsServer],
  ['/order', orderServer],
  ['/main', main],
  ['/pages', pages],
  ['/upload', upload],
  ['/analytics', { '*': () => null }],
];

/** A request to a server, or what an outside service was asked for. */
export interface Logged {
  /**
   * For requests this is the path after the server's prefix has been cut off, so two servers can
   * log the same one.
   */
  path?: string;
  method?: string;
  /**
   * Query and form fields together; for an upload the query alone, since its body is no form.
   */
  body?: Fields;
  service?: string;
  call?: string;
  [field: string]: unknown;
}

/** What was sent along; read over `takes` ms, so that who sends it has to wait. */
async function readBody(request: IncomingMessage, takes = 0) {
  const parts: Buffer[] = [];
  const size = Number(request.headers['content-length']) || 1;
  for await (const part of request) {
    parts.push(part);
    // Each part waits for its share of the time: 25,000 of 100,000 bytes with takes at 2000 wait
    // 500 ms. The next part is not read meanwhile, which holds the sender back.
    if (takes) await wait((takes * part.length) / size);
  }
  return Buffer.concat(parts);
}

/** These carry refresh tokens, and read them themselves. */
const renewals = ['/auth/appAutoLogin', '/auth/refreshToken'];

/** Whose token came along. */
function accountOf(school: School, authorization: string, path: string) {
  // Without an account the request still goes on to its answer, which has to cope with there being
  // none.
  if (!authorization || renewals.includes(path) || authorization.startsWith('UpToken ')) return undefined;
  const owner = ownerOf(school, authorization, 'access');
  if (!owner) throw new Refusal('验证信息解析失败', 401);
  // Kept apart from 401 so that a client can tell a token worth renewing from one that means
  // nothing.
  if (owner.expired) throw new Refusal('验证信息已过期', 416);
  return owner.account;
}

/**
 * Looks the path up, then falls back on '*'. A Plain goes out as it is, other data is wrapped with
 * ret 200, and undefined becomes null. Refusals, those of the token check included, turn into
 * replies; other errors rise to the server's 500. Answers must return their result directly: a
 * promise would be written out as an empty object.
 */
function answer(answers: Answers, request: ConstructorParameters<typeof Asked>[0]) {
  try {
    const find = answers[request.path] ?? answers['*'];
    if (!find) throw new Refusal(`没有这项服务：${request.path}`, 404);
    const data = find(new Asked(request, accountOf(request.school, request.authorization, request.path)));
    return data instanceof Plain ? data : new Plain({ ret: 200, data: data ?? null, msg: '' });
  } catch (error) {
    if (error instanceof Refusal) return new Plain({ ret: error.ret, msg: error.message });
    throw error;
  }
}

/** Sends a reply. The school's own files and pages get the address under which the client reached it. */
function send(response: ServerResponse, { body, type, status }: Plain, origin: string) {
  response.writeHead(status, { 'Content-Type': type });
  if (typeof body === 'string' || Buffer.isBuffer(body)) response.end(body);
  else response.end(JSON.stringify(body).replaceAll(/(?<=[",])(?=\/(files|pages)\/)/g, origin));
}

/** Whatever else a developer has open in his browser may neither read what the client has sent nor instruct the school. */
const isForeign = (page: string, { hostname }: URL) => URL.parse(page)?.hostname !== hostname;

/** The client sends cookies, so its page is answered by name. */
function allow(page: string, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', page);
  response.setHeader('Access-Control-Allow-Credentials', 'true');
  response.setHeader('Access-Control-Allow-Headers', 'Authorization, Content-Type');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE');
  // The allowed origin differs from page to page, so a cache must not hand one page's reply to
  // another.
  response.setHeader('Vary', 'Origin');
}

/** Lesson files are given out by a service of their own, to whoever has the token. */
const lacksToken = ({ searchParams }: URL) =>
  searchParams.get('service') === 'VideoAuth.checkVideo' && !searchParams.get('videotoken');

interface Opening {
  port: number;
  /** The folder of pictures and other files. */
  files?: string;
}

/**
 * Resolves once the server listens and rejects if it cannot, for instance because the port is
 * taken. The port returned is the real one, which matters when 0 was asked for.
 */
export async function startSchool({ port, files = join(import.meta.dirname, 'files') }: Opening) {
  let school = openSchool();
  let instructions = openInstructions();
  const log: Logged[] = [];

  function control({
    reset,
    expireTokens,
    wechatUser,
    minutesToLive,
    friends,
    surcharge,
    minutesToGroups,
    minutesToAnswer,
    careless,
    ...instruction
  }: Partial<Instruction>) {
    // Comes before the other settings, so that one order can reset the school and set up the new
    // one. The log is emptied in place because the caller holds the same array.
    if (reset) {
      school = openSchool();
      instructions = openInstructions();
      log.length = 0;
    }
    // Several tokens within a millisecond push lastToken ahead of the clock, so the later of the
    // two is taken. Tokens given afterwards are numbered higher and stay valid.
    if (expireTokens) school.tokensFrom = Math.max(Date.now(), school.lastToken);
    if (typeof wechatUser === 'string') school.wechatUser = wechatUser;
    if (typeof minutesToLive === 'number') school.clock.nextLive = Date.now() + minutesToLive * 60_000;
    if (typeof friends === 'number') {
      school.friends = friends;
      fillGroups(school);
    }
    if (typeof surcharge === 'number') school.surcharge = surcharge;
    if (typeof minutesToGroups === 'number') closeGroups(school, minutesToGroups);
    if (typeof minutesToAnswer === 'number') school.answersAfter = minutesToAnswer * 60_000;
    if (typeof careless === 'boolean') school.isCareless = careless;
    if (instruction.path) instructions.give({ ...instruction, path: instruction.path });
  }

  async function handle(request: IncomingMessage, response: ServerResponse) {
    const { method, headers } = request;
    // The host is put in front as text and not resolved as a base, so a path beginning with two
    // slashes cannot replace it.
    const url = new URL(`http://${headers.host ?? 'localhost'}${request.url}`);
    if (headers.origin) {
      // Stands before anything is read, logged or changed. Requests without an Origin header are
      // not held up.
      if (isForeign(headers.origin, url)) return response.writeHead(403).end();
      allow(headers.origin, response);
    }
    // Preflights already carry the headers set by allow, and end here so that they use up no
    // instruction and stay out of the log.
    if (method === 'OPTIONS') return response.writeHead(204).end();

    if (url.pathname === '/log' && method === 'GET') return send(response, new Plain(log), url.origin);
    if (url.pathname === '/log' || url.pathname === '/control') {
      const told = JSON.parse((await readBody(request)).toString());
      if (url.pathname === '/control') control(told);
      else log.push(told);
      if (told.call === 'paid') notePayment(school, told);
      return send(response, new Plain({}), url.origin);
    }

    const isFile = url.pathname.startsWith('/files/');
    const call = url.searchParams.has('service') ? 'service' : 's';
    const name = !isFile && url.searchParams.get(call);
    // Services called by a parameter get its name into the address, as in
    // /course/?service=VideoAuth.checkVideo, so that answers and instructions can tell calls on
    // one path apart.
    const address = decodeURIComponent(url.pathname) + (name ? `?${call}=${name}` : '');
    // Taken before the body is read, since the instruction says how slowly to read it.
    const instruction = instructions.next(address);
    const body = await readBody(request, instruction.takes);
    const [prefix, answers] = servers.find(([start]) => address.startsWith(`${start}/`)) ?? ['', {}];
    const path = address.slice(prefix.length);
    // A form field wins over a query field of the same name.
    const fields = { ...readForm(url.search), ...(answers !== upload && readForm(body.toString())) };
    // Logged ahead of the delays and failures below, so requests that are dropped on purpose show
    // up too.
    if (!isFile) log.push({ path, method, body: fields });

    // A delay combines with whatever follows; of the others, drop goes before status and status
    // before reply.
    if (instruction.delay) await wait(instruction.delay);
    if (instruction.drop) return request.socket.destroy();
    if (instruction.status) return response.writeHead(instruction.status).end();
    const version = isFile && versions[path];
    if (version) return send(response, new Plain({ ...version, ...instruction.reply }), url.origin);
    if (instruction.reply) return send(response, new Plain(instruction.reply), url.origin);
    if (isFile && lacksToken(url)) return response.writeHead(403).end();
    if (isFile) return sendFile(request, response, files, path.slice('/files'.length), instruction);
    const { authorization = '' } = headers;
    // From here the request has taken its effect on the school. An unanswered one loses just its
    // reply: one byte of the nine announced is sent before the connection is cut.
    const reply = answer(answers, { school, path, fields, authorization, origin: url.origin, body });
    // Broken before its first byte, a browser would send the request once more by itself.
    if (instruction.unanswered)
      return response.writeHead(200, { 'Content-Length': 9 }).write(' ', () => request.socket.destroy());
    const isRecord = typeof reply.body === 'object' && !Buffer.isBuffer(reply.body);
    send(response, school.isCareless && isRecord ? new Plain(sentCarelessly(reply.body)) : reply, url.origin);
  }

  const server = createServer((request, response) => {
    // Without this catch a failing request would be an unhandled rejection, which ends the
    // process. If headers are already out, the reply can merely be closed.
    handle(request, response).catch((error) => {
      console.error(request.url, error);
      if (!response.headersSent) response.writeHead(500);
      response.end();
    });
  });
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, resolve));

  return {
    port: (server.address() as AddressInfo).port,
    log,
    // Open connections are cut first, because close waits until the last one has ended.
    async stop() {
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}

// Runs when the module is started directly, not when a test imports it. A PORT that is missing, 0
// or no number gives 4100.
if (import.meta.main) {
  const { port } = await startSchool({ port: Number(process.env.PORT) || 4100 });
  console.log(`The school is open at http://localhost:${port}`);
}
