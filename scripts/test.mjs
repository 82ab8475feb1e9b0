// npm test: everything. Ends with one line "N passed, N failed" and fails when anything failed.
import { spawn } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { platforms } from './bundle.mjs';
import { checkSettings } from './settings.mjs';
import { installChromium, installPackages, node, root } from './setup.mjs';

installPackages();
checkSettings();
const chromium = installChromium();

const bin = (name) => join(root, 'node_modules', name);
const quiet = { cwd: root, stdio: ['ignore', 'pipe', 'pipe'] };
const tool = (file, ...args) => spawn(node, [bin(file), ...args], quiet);
const work = mkdtempSync(join(tmpdir(), 'tarvel-'));
const unitResults = join(work, 'unit.json');

/** The phone projects are generated from the app's settings; here only to see that they can be. */
function prebuild() {
  const copy = join(work, 'phones');
  mkdirSync(copy);
  for (const name of ['package.json', 'app.config.ts', 'app', 'deployment', 'index.ts', 'tsconfig.json']) {
    cpSync(join(root, name), join(copy, name), { recursive: true });
  }
  symlinkSync(bin(''), join(copy, 'node_modules'), 'dir');
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  return spawn(node, [bin('expo/bin/cli'), 'prebuild', '--no-install'], { ...quiet, cwd: copy, env });
}

/** One check counts as one test; the unit tests and journeys count their own. */
const one = (passed) => (passed ? [1, 0] : [0, 1]);

function countUnitTests(passed) {
  try {
    const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(readFileSync(unitResults, 'utf8'));
    return [numPassedTests, numFailedTests + numRuntimeErrorTestSuites];
  } catch {
    return one(passed && false);
  }
}

function countJourneys(passed, output) {
  const count = (name) => Number(output.match(new RegExp(`^# ${name} (\\d+)`, 'm'))?.[1] ?? 0);
  const failed = count('fail') + count('cancelled');
  return passed ? [count('pass'), failed] : [count('pass'), Math.max(failed, 1)];
}

const journeys = readdirSync(join(root, 'tests')).filter((name) => name.endsWith('.journey.ts'));
const first = [
  { name: 'types', start: () => spawn(bin('.bin/tsc'), ['--noEmit'], quiet) },
  { name: 'lint', start: () => spawn(bin('.bin/biome'), ['check', '--error-on-warnings'], quiet) },
  {
    name: 'unit tests',
    start: () => tool('jest/bin/jest.js', '--ci', '--maxWorkers=4', '--json', `--outputFile=${unitResults}`),
    count: countUnitTests,
  },
  ...[...platforms, 'gallery'].map((bundle) => ({
    name: `${bundle} bundle`,
    start: () => spawn(node, [join(root, 'scripts/bundle.mjs'), bundle], quiet),
  })),
  { name: 'phone projects', start: prebuild },
];
const last = {
  name: 'journeys',
  start: () =>
    spawn(
      node,
      [
        '--disable-warning=MODULE_TYPELESS_PACKAGE_JSON',
        '--test',
        '--test-reporter=tap',
        '--test-concurrency=4',
        ...journeys.map((name) => join('tests', name)),
      ],
      {
        ...quiet,
        env: { ...process.env, CHROMIUM: chromium ?? '' },
      },
    ),
  count: countJourneys,
};

const total = [0, 0];
async function check({ name, start, count = one }) {
  const began = Date.now();
  const child = start();
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding('utf8');
    stream.on('data', (text) => {
      output += text;
    });
  }
  const status = await new Promise((done) => {
    child.on('close', done);
    child.on('error', () => done(1));
  });
  const [passed, failed] = count(status === 0, output);
  total[0] += passed;
  total[1] += failed;
  console.log(
    `${failed ? '✗' : '✓'} ${name}: ${passed} passed, ${failed} failed (${Math.round((Date.now() - began) / 1000)} s)`,
  );
  if (failed) console.log(output.trim());
}

const queue = [...first];
const worker = async () => {
  for (let next = queue.shift(); next; next = queue.shift()) await check(next);
};
await Promise.all([worker(), worker(), worker()]);
await check(last);
rmSync(work, { recursive: true, force: true });
console.log(`${total[0]} passed, ${total[1]} failed`);
process.exit(total[1] ? 1 : 0);
