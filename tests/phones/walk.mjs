/**
 * A walk through the client, on both phones. A phone takes over the whole process whose globals it plays, so the file of a
 * walk is run anew for each visit to the client; `PLAYED` then says which one.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import process from 'node:process';

const played = JSON.parse(process.env.PLAYED ?? 'null');

async function visit(file, play) {
  const env = { ...process.env, PLAYED: JSON.stringify(play) };
  const child = spawn(process.execPath, ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', file], {
    env,
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  const [[code], ...told] = await Promise.all([once(child, 'close'), child.stdout.toArray(), child.stderr.toArray()]);
  if (code !== 0) throw Object.assign(new Error(told.flat().join('') || `It ended with ${code}`), { stack: '' });
}

async function walkOn(os, { name, isSmall, isByEar, as: [student, major, ...route] = [], visits }) {
  const [{ startSchool }, { signIn }] = await Promise.all([
    import('../../school/server.ts'),
    import('../support/student.ts'),
  ]);
  const disk = mkdtempSync(join(tmpdir(), 'phone-'));
  const { port, stop } = await startSchool({ port: 0 });
  try {
    const stored = student ? (await signIn(port, student)).stored(major) : [];
    writeFileSync(join(disk, 'stored.json'), JSON.stringify(stored));
    for (const at of visits.keys())
      await visit(process.argv[1], { os, name, at, port, disk, isSmall, isByEar, route: at ? [] : route });
  } finally {
    await stop();
    rmSync(disk, { recursive: true });
  }
}

/**
 * Each visit is a function that is given the hand at the phone (`hand.mjs`); between two of them the client is ended and
 * started again. With `as`, the first begins as a journey does with `openAs`: a student, a major, a route and its
 * parameters. With `isSmall` the phones are small ones, on which the keyboard leaves little room. With `isByEar` the hand finds
 * only what the phone's screen reader gets to, by what it says there.
 */
export async function walk(name, { as, isSmall, isByEar } = {}, ...visits) {
  if (played?.name === name) return (await import('./phone.mjs')).play(visits[played.at], played);
  if (played) return;
  const { suite, test } = await import('node:test');
  suite(name, { concurrency: true }, () => {
    for (const os of ['android', 'ios']) test(os, () => walkOn(os, { name, isSmall, isByEar, as, visits }));
  });
}
