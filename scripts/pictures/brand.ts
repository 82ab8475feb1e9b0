import { at, bold, box, disc, icon, line, mark, type Picture, picture, shape, text, turned } from './kit.ts';

const cloud = (x: number, y: number, scale: number, fill: string) =>
  at(x, y, scale, shape('M20 40a16 16 0 0 1 3-32 22 22 0 0 1 41 5 14 14 0 0 1 4 27Z', fill));

/** Books, a plant and a paper plane on its way up: the lower half of the launch picture. */
const desk = [
  shape('M0 596C60 540 130 520 200 532S330 560 375 520V812H0Z', '#D9F6EC'),
  shape('M0 676C90 636 170 676 250 650S350 636 375 642V812H0Z', '#BDEEDD'),
  line('M74 500C130 470 176 520 214 470S262 404 300 392', '#8FE0C4', 3, { 'stroke-dasharray': '2 11' }),
  at(
    286,
    330,
    1,
    shape('M0 44 66 6 46 70 30 56Z', 'url(#brand)'),
    shape('M30 56 66 6 22 50V72Z', '#00B386'),
    shape('M0 44 66 6 22 50Z', '#8BE3B5'),
  ),
  box(92, 690, 196, 26, 8, 'url(#brand)'),
  box(102, 696, 176, 14, 4, '#F4FCF9'),
  box(108, 664, 168, 26, 8, '#FFB866'),
  box(118, 670, 148, 14, 4, '#FFF8EE'),
  box(98, 638, 172, 26, 8, '#5BB8F5'),
  box(108, 644, 152, 14, 4, '#F2FAFF'),
  at(
    118,
    548,
    1,
    shape('M66 84C54 66 30 58 4 60a4 4 0 0 0-4 4V18a4 4 0 0 1 4-4C30 12 54 20 66 38Z', '#FFFFFF'),
    shape('M70 84C82 66 106 58 132 60a4 4 0 0 0 4 4V18a4 4 0 0 0-4-4C106 12 82 20 70 38Z', '#FFFFFF'),
    shape('M0 64C30 62 56 68 68 90 80 68 106 62 136 64V72C106 70 84 74 68 92 52 74 30 70 0 72Z', '#00CC99'),
    line(
      'M14 30C30 30 42 34 54 42M14 44C30 44 42 48 54 56M122 30C106 30 94 34 82 42M122 44C106 44 94 48 82 56',
      '#BFEADC',
      4,
    ),
  ),
  at(
    292,
    636,
    1,
    shape('M26 46C24 22 32 8 48 2 50 22 44 38 30 46Z', '#2FCB93'),
    shape('M24 46C22 30 12 20 0 18 0 34 8 46 22 48Z', '#7BDDA4'),
    shape('M8 46H42L38 78a4 4 0 0 1-4 4H16a4 4 0 0 1-4-4Z', '#FFFFFF'),
    box(5, 42, 40, 10, 5, '#E3F5EE'),
  ),
  turned(-14, 60, 690, box(54, 636, 12, 66, 3, '#FFC95C'), shape('M54 636 60 622 66 636Z', '#FFE9C2')),
  shape('M40 676H80L76 712a5 5 0 0 1-5 4H49a5 5 0 0 1-5-4Z', '#FFFFFF'),
];

const launch = picture(
  375,
  812,
  box(0, 0, 375, 812, 0, '#FFFFFF'),
  `<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#EAFBF4"/><stop offset="0.7" stop-color="#FFFFFF"/></linearGradient>`,
  box(0, 0, 375, 812, 0, 'url(#sky)'),
  disc(338, 76, 92, '#DDF8EE', { opacity: 0.7 }),
  disc(20, 300, 54, '#E4FAF1', { opacity: 0.8 }),
  cloud(36, 96, 0.9, '#FFFFFF'),
  cloud(250, 150, 0.7, '#FFFFFF'),
  box(143.5, 186, 88, 88, 24, 'url(#brand)'),
  at(151.5, 194, 0.72, mark('#FFFFFF')),
  text(187.5, 326, 32, 'Tarvel网校', '#24413A', bold),
  ...desk,
);

const emblem = (extent: number) => at(512 - extent / 2, 512 - extent / 2, extent / 100, mark('#FFFFFF'));

export const brand: Record<string, Picture> = { 'launch/placeholderLaunch': launch };

/** Pictures of the phone's own surfaces, in real pixels. */
export const appIcons: Record<string, Picture> = {
  icon: picture(1024, 1024, box(0, 0, 1024, 1024, 0, 'url(#brand)'), emblem(760)),
  'adaptive-icon': picture(1024, 1024, box(0, 0, 1024, 1024, 0, 'url(#brand)'), emblem(500)),
  splash: picture(
    600,
    600,
    box(180, 120, 240, 240, 64, 'url(#brand)'),
    at(202, 142, 1.96, mark('#FFFFFF')),
    text(300, 470, 76, 'Tarvel网校', '#24413A', bold),
  ),
  favicon: picture(64, 64, box(0, 0, 64, 64, 16, 'url(#brand)'), at(5, 5, 0.54, mark('#FFFFFF'))),
};

const tab = (name: string, chosen: boolean) =>
  picture(26, 26, icon(`${chosen ? 'fill' : 'regular'}/${name}`, 13, 13, 26, chosen ? 'url(#brand)' : '#A3ABB5'));

export const tabs: Record<string, Picture> = {
  'iconImg/daohangdang-dianxue': tab('house', true),
  'iconImg/daohangchang-dianxue': tab('house', false),
  'iconImg/daohangdang-tiku': tab('notebook', true),
  'iconImg/daohangchang-tiku': tab('notebook', false),
  'iconImg/daohang-kecheng2': tab('graduation-cap', true),
  'iconImg/daohang-kecheng': tab('graduation-cap', false),
  'iconImg/daohang-zhibo2': tab('storefront', true),
  'iconImg/daohang-zhibo': tab('storefront', false),
  'iconImg/daohangdang-zhongxin': tab('user', true),
  'iconImg/daohangchang-wode': tab('user', false),
};
