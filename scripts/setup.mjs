// Installs what the project needs and the machine lacks. Uses nothing but Node.js itself.
import { spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, statSync } from 'node:fs';
import { connect } from 'node:net';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));
const run = (command, args, options = {}) =>
  spawnSync(command, args, { cwd: root, stdio: 'inherit', shell: process.platform === 'win32', ...options }).status ===
  0;

/** The packages of the lock file, installed anew when it has changed. */
export function installPackages() {
  const installed = join(root, 'node_modules/.package-lock.json');
  const lock = join(root, 'package-lock.json');
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(lock).mtimeMs) return;
  console.log('Installing packages…');
  if (!run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'])) {
    console.error('npm could not install the packages.');
    process.exit(1);
  }
}

/** Ends with a word on it where a program listens on that port: mostly the same one, in another terminal. */
export async function needPort(port) {
  try {
    await once(connect(port, 'localhost'), 'connect');
  } catch {
    return;
  }
  console.error(`Port ${port} is taken, perhaps by this project in another terminal: end what uses it first.`);
  process.exit(1);
}

/** The project's own Node.js, whatever version the machine has. */
export const node = join(root, 'node_modules/.bin/node');

const browsers = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** A browser for the journeys: CHROMIUM names one, else it is looked for on PATH. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    const name = browsers.find((candidate) => existsSync(join(folder, candidate)));
    if (name) return join(folder, name);
  }
  return ['/usr/bin/chromium', '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'].find(existsSync);
}

/** Debian's package, where the machine is one and lets us; else a word on how to get it. */
export function installChromium() {
  const found = findChromium();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium…');
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    run('apt-get', ['update', '-qq'], { env });
    run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium', 'fonts-noto-cjk'], { env });
  }
  const installed = findChromium();
  if (!installed) console.error('The journeys need Chromium: install it, or name one in CHROMIUM.');
  return installed;
}
