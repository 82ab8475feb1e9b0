// npm run school: the local school alone, on PORT (4100 without it). It starts again when one of its modules is saved.
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { installPackages, needPort, node, root } from './setup.mjs';

export async function startSchool(port = 4100) {
  await needPort(port);
  const options = ['--watch', '--watch-preserve-output'];
  const env = { ...process.env, PORT: String(port) };
  return spawn(node, [...options, join(root, 'school/server.ts')], { cwd: root, stdio: 'inherit', env });
}

if (import.meta.filename === process.argv[1]) {
  installPackages();
  await startSchool(Number(process.env.PORT) || undefined);
}
