/*
 * Serves files from a folder over HTTP, whole or as one range of bytes. `sendFile` settles the
 * path, then the range, then the headers, and only then the body. Usually the body is streamed
 * from disk; when an instruction asks for delay or a break, the wanted part is read into memory
 * and handed to `sendSlowly`.
 */
import { createReadStream } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, sep } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import type { Instruction } from './instructions.ts';

const types: Record<string, string> = {
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.svg': 'image/svg+xml',
  '.json': 'application/json; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.pdf': 'application/pdf',
  '.mp4': 'video/mp4',
  '.webm': 'video/webm',
};

type Way = Pick<Instruction, 'takes' | 'breaksAt'>;

/** Sends a file step by step, each when the one before has gone out. */
async function sendSlowly(response: ServerResponse, file: Buffer, { takes = 0, breaksAt = 1 }: Way) {
  const steps = 40;
  // Offsets are rounded from the whole length, not step by step, so neighbouring slices meet
  // exactly and the last ends at the file's length.
  const sent = (step: number) => Math.round((file.length * step) / steps);
  // With `breaksAt` 0.5 the steps 0 to 19 run. A client that has gone away ends the loop early.
  for (let step = 0; step < steps * breaksAt && !response.destroyed; step += 1) {
    await new Promise((done) => response.write(file.subarray(sent(step), sent(step + 1)), done));
    await wait(takes / steps);
  }
  // `Content-Length` has already promised the whole part, so a destroyed connection shows the
  // client that bytes are lacking.
  if (breaksAt < 1) response.destroy();
  else response.end();
}

/** Sends a file, or the part that a player asks for. */
export async function sendFile(
  request: IncomingMessage,
  response: ServerResponse,
  folder: string,
  path: string,
  way: Way = {},
) {
  const file = join(folder, path);
  // `join` has resolved any `..` by now. The separator matters: without it a neighbour such as
  // `files2` would pass for `files`.
  const found = file.startsWith(folder + sep) ? await stat(file).catch(() => undefined) : undefined;
  if (!found?.isFile()) return response.writeHead(404).end();

  const last = found.size - 1;
  // Only a single range with a start is understood; anything else, such as `bytes=-500`, is
  // answered with the whole file and 200.
  const [, from, to] = request.headers.range?.match(/^bytes=(\d+)-(\d*)$/) ?? [];
  const start = Number(from ?? 0);
  // Both ends are inclusive. For 1000 bytes, `bytes=900-1999` becomes 900 to 999, a length of 100.
  const end = Math.min(Number(to || last), last);
  // An empty file has `last` -1 and would fail this check even without a range, hence the
  // exception.
  if (start > end && found.size > 0) return response.writeHead(416, { 'Content-Range': `bytes */${found.size}` }).end();
  response.writeHead(from ? 206 : 200, {
    'Content-Type': types[extname(file)] ?? 'application/octet-stream',
    'Content-Length': found.size === 0 ? 0 : end - start + 1,
    'Accept-Ranges': 'bytes',
    ...(from && { 'Content-Range': `bytes ${start}-${end}/${found.size}` }),
  });
  if (found.size === 0 || request.method === 'HEAD') return response.end();
  // `subarray` leaves out its end, while `createReadStream` includes it; so + 1 here and not
  // below.
  if (way.takes || way.breaksAt) return sendSlowly(response, (await readFile(file)).subarray(start, end + 1), way);
  createReadStream(file, { start, end }).pipe(response);
}
