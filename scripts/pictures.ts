/** Draws the client's own pictures and those of the local school: `node scripts/pictures.ts`. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import { appIcons, brand, tabs } from './pictures/brand.ts';
import { defaults } from './pictures/defaults.ts';
import { dialogs } from './pictures/dialogs.ts';
import { guides } from './pictures/guides.ts';
import { hosted } from './pictures/hosted.ts';
import { signIn } from './pictures/signIn.ts';
import { type Picture, svg } from './pictures/kit.ts';

const root = fileURLToPath(new URL('../', import.meta.url));

function draw(path: string, picture: Picture, density: number, ending = density > 1 ? `@${density}x` : '') {
  const file = `${root}${path}${ending}.png`;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, new Resvg(svg(picture), { fitTo: { mode: 'zoom', value: density } }).render().asPng());
}

for (const [name, picture] of Object.entries(appIcons)) draw(`app/assets/images/${name}`, picture, 1);
for (const [name, picture] of Object.entries({ ...brand, ...tabs, ...defaults, ...dialogs, ...signIn })) {
  for (const density of [1, 2, 3]) draw(`app/assets/images/${name}`, picture, density);
}
for (const [name, picture] of Object.entries({ ...hosted, ...guides })) draw(`school/files/${name}`, picture, 2, '');
