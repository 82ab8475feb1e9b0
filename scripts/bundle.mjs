// npm run bundle [-- web|android|ios]: writes dist/<name>, ready to be served or put into the phone projects.
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { checkSettings } from './settings.mjs';
import { installPackages, node, root } from './setup.mjs';

export const platforms = ['web', 'android', 'ios'];

export function bundle(platform, { output = 'inherit', folder = join(root, 'dist', platform) } = {}) {
  const args = [join(root, 'node_modules/expo/bin/cli'), 'export', '--platform', platform, '--output-dir', folder];
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  return spawn(node, args, { cwd: root, stdio: ['ignore', output, output], env });
}

if (import.meta.filename === process.argv[1]) {
  installPackages();
  checkSettings();
  const wanted = process.argv[2] ? [process.argv[2]] : platforms;
  for (const platform of wanted) {
    const status = await new Promise((done) => bundle(platform).on('close', done));
    if (status !== 0) process.exit(1);
  }
}
