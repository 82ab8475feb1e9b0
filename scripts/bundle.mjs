// npm run bundle [-- web|android|ios]: writes dist/<name>, ready to be served or put into the phone projects.
// The name gallery writes .build/gallery: a page of every component in place of the client, for tests.
import { spawn } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { checkSettings } from './settings.mjs';
import { installPackages, node, root } from './setup.mjs';

export const platforms = ['web', 'android', 'ios'];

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
  const isGallery = name === 'gallery';
  const platform = isGallery ? 'web' : name;
  const into = folder ?? join(root, isGallery ? '.build' : 'dist', name);
  const args = [join(root, 'node_modules/expo/bin/cli'), 'export', '--platform', platform, '--output-dir', into];
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  if (isGallery) env.GALLERY = '1';
  const expo = spawn(node, args, { cwd: project, stdio: 'inherit', env });
  const status = await new Promise((done) => expo.on('close', done));
  if (status === 0 && name === 'web') startFirst(into);
  return status === 0;
}

if (import.meta.filename === process.argv[1]) {
  installPackages();
  checkSettings();
  for (const name of process.argv[2] ? [process.argv[2]] : platforms) {
    if (!(await bundle(name))) process.exit(1);
  }
}
