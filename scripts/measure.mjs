// npm run measure: how fast the client is, beside a blank one built with the same tools.
import { spawnSync } from 'node:child_process';
import { join } from 'node:path';
import { bundle } from './bundle.mjs';
import { installChromium, installPackages, node, root } from './setup.mjs';

installPackages();
const chromium = installChromium();
const blank = { project: join(root, 'scripts/measure/blank'), folder: join(root, '.build/blank') };
if (!(await bundle('web')) || !(await bundle('web', blank))) process.exit(1);
const { status } = spawnSync(
  node,
  ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', join(root, 'scripts/measure/measure.ts')],
  { cwd: root, stdio: 'inherit', env: { ...process.env, CHROMIUM: chromium ?? '' } },
);
process.exit(status ?? 1);
