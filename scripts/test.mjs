// npm test [-- NAME]: everything, or the test files whose path contains NAME. Ends with one line "N passed, N failed" and
// fails when anything failed.
import { spawn } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { checkSettings } from './settings.mjs';
import { installChromium, installPackages, node, root } from './setup.mjs';

installPackages();
checkSettings();

const wanted = process.argv[2];
const bin = (name) => join(root, 'node_modules', name);
const quiet = { cwd: root, stdio: ['ignore', 'pipe', 'pipe'] };
const work = mkdtempSync(join(tmpdir(), 'tarvel-'));
const unitResults = join(work, 'unit.json');

/** The phone projects are generated from the app's settings; here only to see that they can be. */
function prebuild() {
  const copy = join(work, 'phones');
  mkdirSync(copy);
  const folders = ['app', 'deployment', 'plugins', 'scripts'];
  for (const name of ['package.json', 'app.config.ts', 'index.ts', 'tsconfig.json', ...folders]) {
    cpSync(join(root, name), join(copy, name), { recursive: true });
  }
  symlinkSync(bin(''), join(copy, 'node_modules'), 'dir');
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  return spawn(node, [bin('expo/bin/cli'), 'prebuild', '--no-install'], { ...quiet, cwd: copy, env });
}

/** One check counts as one test; the unit tests, journeys and walks count their own. */
const one = (passed) => (passed ? [1, 0] : [0, 1]);

function countUnitTests() {
  try {
    const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(readFileSync(unitResults, 'utf8'));
    return [numPassedTests, numFailedTests + numRuntimeErrorTestSuites];
  } catch {
    return [0, 1];
  }
}

function countTold(passed, output) {
  const count = (name) => Number(output.match(new RegExp(`^# ${name} (\\d+)`, 'm'))?.[1] ?? 0);
  const failed = count('fail') + count('cancelled');
  return passed ? [count('pass'), failed] : [count('pass'), Math.max(failed, 1)];
}

/** The files of that kind, of which only those that are wanted. */
function find(kind) {
  const rooms = readdirSync(root, { withFileTypes: true }).filter(
    ({ name }) => !/^(\..*|node_modules|dist|android|ios)$/.test(name),
  );
  return rooms
    .filter((room) => room.isDirectory())
    .flatMap(({ name }) => readdirSync(join(root, name), { recursive: true }).map((file) => join(name, file)))
    .filter((file) => kind.test(file) && file.includes(wanted ?? ''));
}

const unitTests = find(/\.test\.tsx?$/);
const [journeys, walks] = [find(/\.journey\.ts$/), find(/\.walk\.mjs$/)];
const chromium = journeys.length ? installChromium() : undefined;
const ofGallery = (file) => file.startsWith(join('tests', 'gallery'));

const bundle = (name) => ({
  name: `${name} bundle`,
  start: () => spawn(node, [join(root, 'scripts/bundle.mjs'), name], quiet),
});
const told = (name, files, atOnce) => ({
  name,
  files,
  start() {
    const options = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', '--test', '--test-reporter=tap'];
    const env = { ...process.env, CHROMIUM: chromium ?? '' };
    return spawn(node, [...options, `--test-concurrency=${atOnce}`, ...files], { ...quiet, env });
  },
  count: countTold,
});

/** What runs side by side; in each lane one after another, as a journey or a walk needs its bundles. */
const lanes = [
  [
    journeys.some((file) => !ofGallery(file)) && bundle('web'),
    journeys.some(ofGallery) && bundle('gallery'),
    journeys.length && told('journeys', journeys, 6),
  ],
  [...(walks.length ? [bundle('android-script'), bundle('ios-script'), told('walks', walks, 2)] : [])],
  [
    !wanted && { name: 'types', start: () => spawn(bin('.bin/tsc'), ['--noEmit'], quiet) },
    !wanted && { name: 'lint', start: () => spawn(bin('.bin/biome'), ['check', '--error-on-warnings'], quiet) },
    unitTests.length && {
      name: 'unit tests',
      start: () =>
        spawn(
          node,
          [
            bin('jest/bin/jest.js'),
            '--ci',
            '--maxWorkers=4',
            '--json',
            `--outputFile=${unitResults}`,
            '--runTestsByPath',
            ...unitTests,
          ],
          quiet,
        ),
      count: countUnitTests,
    },
    !wanted && { name: 'phone projects', start: prebuild },
  ],
];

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
  console.log(
    `${failed ? '✗' : '✓'} ${name}: ${passed} passed, ${failed} failed (${Math.round((Date.now() - began) / 1000)} s)`,
  );
  if (failed) console.log(output.trim());
  return { passed, failed, output };
}

/** The tests that failed, each with its file. A walk is placed in `walk.mjs`: its file is the one that has its name. */
const failuresIn = (files, output) =>
  [...output.matchAll(/^not ok \d+ - (.*)\n(?: {2}.*\n){1,4}? {2}location: '(.+?):\d+:\d+'/gm)].map(
    ([, test, place]) => ({
      test,
      file:
        files.find((file) => place.endsWith(file)) ??
        files.find((file) => readFileSync(join(root, file), 'utf8').includes(test)),
    }),
  );

const [again, unsteady] = [[], []];
await Promise.all(
  lanes.map(async (lane) => {
    for (const each of lane.filter(Boolean)) {
      const { passed, failed, output } = await check(each);
      total[0] += passed;
      if (failed && each.files) again.push({ ...each, failed, failures: failuresIn(each.files, output) });
      else total[1] += failed;
    }
  }),
);
// Journeys and walks wait a set time for what they look for. What failed beside all else is tried once more, alone.
for (const { name, files, failed, failures } of again) {
  const named = failures.length > 0 && failures.every(({ file }) => file);
  const tried = named ? [...new Set(failures.map(({ file }) => file))] : files;
  const second = await check(told(`${name} that failed, alone`, tried, 1));
  const still = Math.min(second.failed, failed);
  total[0] += failed - still;
  total[1] += still;
  const failedTwice = failuresIn(tried, second.output).map(({ test }) => test);
  unsteady.push(...failures.filter(({ test }) => !failedTwice.includes(test)));
}
rmSync(work, { recursive: true, force: true });
if (!total[0] && !total[1]) console.log(`No test file has “${wanted}” in its path`);
for (const { test, file } of unsteady) console.log(`Passed only when alone: ${test} (${file})`);
console.log(`${total[0]} passed, ${total[1]} failed`);
process.exit(total[1] || !total[0] ? 1 : 0);
