// npm run bundle [-- web|android|ios]: writes dist/<name>, ready to be served or put into the phone projects.
import { spawn } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { sample } from './settings.mjs';
import { installPackages, node, root } from './setup.mjs';

const platforms = ['web', 'android', 'ios'];

/** A phone's script as text, which a played phone can run. */
const asText = (platform) => ({ platform, options: ['--no-bytecode', '--no-minify'] });

/** Written for tests only, into `.build`. The gallery is a page of every component in place of the client. */
const forTests = {
  gallery: { platform: 'web', settings: { GALLERY: '1' } },
  'android-script': asText('android'),
  'ios-script': asText('ios'),
};

/** The launch picture's file, whose name changes with its content. */
function findLaunchPicture(folder) {
  const pictures = join(folder, 'assets/app/assets/images/launch');
  return existsSync(pictures) && `/assets/app/assets/images/launch/${readdirSync(pictures)[0]}`;
}

/**
 * Has the page fetch what is drawn first beside the client's script. What only later screens share is fetched after
 * that, and read when it is needed (`platform/sharedScript`).
 */
function startFirst(folder) {
  const file = join(folder, 'index.html');
  const shared = /<script src="([^"]*__common[^"]*)"[^>]*><\/script>/;
  const picture = findLaunchPicture(folder);
  const page = readFileSync(file, 'utf8').replace(
    shared,
    '<link id="shared-script" rel="prefetch" as="script" href="$1">',
  );
  const preload = picture ? `<link rel="preload" as="image" href="${picture}">` : '';
  writeFileSync(file, page.replace('</head>', `${preload}</head>`));
}

/** Bundles a project; false when that failed. */
export async function bundle(name, { project = root, folder } = {}) {
  const { platform = name, options = [], settings } = forTests[name] ?? {};
  const into = folder ?? join(root, forTests[name] ? '.build' : 'dist', name);
  const cli = join(root, 'node_modules/expo/bin/cli');
  const args = [cli, 'export', '--platform', platform, '--output-dir', into, ...options];
  const env = { DEPLOYMENT: sample, ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings };
  const expo = spawn(node, args, { cwd: project, stdio: 'inherit', env });
  const status = await new Promise((done) => expo.on('close', done));
  if (status === 0 && name === 'web') startFirst(into);
  return status === 0;
}

if (import.meta.filename === process.argv[1]) {
  installPackages();
  for (const name of process.argv[2] ? [process.argv[2]] : platforms) {
    if (!(await bundle(name))) process.exit(1);
  }
  const { DEPLOYMENT = 'the local school: not for publishing (DEPLOYMENT names others)' } = process.env;
  console.log(`Written with the settings of ${DEPLOYMENT}`);
}
