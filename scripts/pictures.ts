/** Draws the client's own pictures and those of the local school: `npm run pictures`. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import { samplePictures } from '../school/data/pictures.ts';
import { adverts } from './pictures/adverts.ts';
import { appIcons, brand, tabs } from './pictures/brand.ts';
import { content } from './pictures/content.ts';
import { defaults } from './pictures/defaults.ts';
import { dialogs } from './pictures/dialogs.ts';
import { carriedDownloads, downloads } from './pictures/downloads.ts';
import { exams } from './pictures/exams.ts';
import { movingGif } from './pictures/gif.ts';
import { goods } from './pictures/goods.ts';
import { guides } from './pictures/guides.ts';
import { avatar, hosted } from './pictures/hosted.ts';
import { type Picture, svg } from './pictures/kit.ts';
import { carriedLearning, freeLesson, learning } from './pictures/learning.ts';
import { carriedLectures, lectures } from './pictures/lectures.ts';
import { carriedLessons, lessons } from './pictures/lessons.ts';
import { carriedLetters, letters } from './pictures/letters.ts';
import { carriedMall, couponButton, mall } from './pictures/mall.ts';
import { carriedMy, my } from './pictures/my.ts';
import { carriedOrders, orders } from './pictures/orders.ts';
import { smallPng } from './pictures/png.ts';
import { samples } from './pictures/samples.ts';
import { signIn } from './pictures/signIn.ts';
import { study } from './pictures/study.ts';
import { tasks } from './pictures/tasks.ts';

const root = fileURLToPath(new URL('../', import.meta.url));

function render(picture: Picture, density: number) {
  const drawing = svg(picture);
  const font = { loadSystemFonts: drawing.includes('<text') };
  return new Resvg(drawing, { font, fitTo: { mode: 'zoom', value: density } }).render();
}

function draw(path: string, picture: Picture, density: number) {
  const file = `${root}${path}`;
  mkdirSync(dirname(file), { recursive: true });
  const image = render(picture, density);
  writeFileSync(file, smallPng(image.width, image.height, image.pixels));
}

const carried = {
  ...brand,
  ...tabs,
  ...defaults,
  ...dialogs,
  ...signIn,
  ...carriedLearning,
  ...carriedLessons,
  ...carriedMall,
  ...carriedOrders,
  ...carriedMy,
  ...carriedLetters,
  ...carriedDownloads,
  ...carriedLectures,
};
const served = {
  ...hosted,
  ...exams,
  ...guides,
  ...content,
  ...samplePictures,
  ...tasks,
  ...adverts,
  ...samples,
  ...learning,
  ...lessons,
  ...study,
  ...mall,
  ...orders,
  ...my,
  ...letters,
  ...goods,
  ...downloads,
  ...lectures,
};

for (const [name, picture] of Object.entries(appIcons)) draw(`app/assets/images/${name}.png`, picture, 1);
for (const [name, picture] of Object.entries(carried)) {
  draw(`app/assets/images/${name}.png`, picture, 1);
  draw(`app/assets/images/${name}@2x.png`, picture, 2);
  draw(`app/assets/images/${name}@3x.png`, picture, 3);
}
for (const [name, picture] of Object.entries(served)) draw(`school/files/${name}.png`, picture, 2);
// The client asks for this name; what shows it goes by the content.
draw('school/files/tvl_we_app/teacher/33.jpg', avatar, 2);

function drawMoving(path: string, pictures: Picture[], delay: number) {
  const frames = pictures.map((picture) => render(picture, 2));
  const { width = 0, height = 0 } = frames[0] ?? {};
  const pixels = frames.map((frame) => frame.pixels);
  writeFileSync(`${root}${path}`, movingGif(width, height, pixels, delay));
}

drawMoving('app/assets/images/videoExit.gif', freeLesson, 14);
drawMoving('school/files/rn/app/mall/couponButton.gif', couponButton, 12);
