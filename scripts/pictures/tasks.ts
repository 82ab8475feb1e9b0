import { sparks } from './dialogs.ts';
import { at, bold, box, disc, icon, lifted, line, mark, type Picture, picture, shape, text, turned } from './kit.ts';

const white = (x: number, y: number, radius: number, opacity: number) => disc(x, y, radius, '#FFFFFF', { opacity });

/** The green head of a page, its words and figures laid over the left. */
const head = (height: number, ...scene: string[]) =>
  picture(
    375,
    height,
    box(0, 0, 375, height, 0, 'url(#brand)'),
    white(350, 16, 86, 0.12),
    white(262, height - 6, 52, 0.1),
    white(20, height, 64, 0.08),
    ...scene,
  );

/** A sheet of a calendar with its days, some of them ticked. */
const calendar = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    lifted(
      '#007A5C',
      6,
      box(0, 8, 104, 92, 12, '#FFFFFF'),
      shape('M0 34V20A12 12 0 0 1 12 8H92a12 12 0 0 1 12 12V34Z', 'url(#gold)'),
    ),
    [26, 78].map((ring) => box(ring - 3, 0, 6, 18, 3, '#F4FCF9', { stroke: '#E0A52E', 'stroke-width': 1.2 })).join(''),
    ...[0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11].map((day) => {
      const [left, top] = [16 + (day % 4) * 24, 49 + Math.floor(day / 4) * 19];
      return day < 7
        ? disc(left, top, 7, 'url(#brand)') + icon('bold/check', left, top, 9, '#FFFFFF')
        : disc(left, top, 7, day === 7 ? '#FFB36B' : '#EDF4F1');
    }),
  );

const student = (shirt: string, hair: string, background: string, ...more: string[]) =>
  picture(
    80,
    80,
    box(0, 0, 80, 80, 0, background),
    shape('M8 80C10 62 24 55 40 55S70 62 72 80Z', shirt),
    box(33, 45, 14, 16, 6, '#F7C9A3'),
    disc(40, 34, 16, '#FFD9B8'),
    shape('M23 36C19 12 34 10 42 11 56 11 61 22 57 37 54 29 51 26 45 26 35 27 27 26 23 36Z', hair),
    disc(34, 36, 1.8, '#3A4A54'),
    disc(46, 36, 1.8, '#3A4A54'),
    line('M35.500 42.500c3 3 6 3 9 0', '#E58F6B', 1.8),
    ...more,
  );

const glasses =
  disc(34, 36, 5, 'none', { stroke: '#3A4A54', 'stroke-width': 1.4 }) +
  disc(46, 36, 5, 'none', { stroke: '#3A4A54', 'stroke-width': 1.4 }) +
  line('M39 36h2', '#3A4A54', 1.4);

const longHair = (fill: string) => shape('M23 34C20 46 21 54 25 58L29 46ZM57 34C60 46 59 54 55 58L51 46Z', fill);

/** Study tasks, daily practice and the students in their rankings. */
export const tasks: Record<string, Picture> = {
  'rn/app/taskList/progress': picture(
    319,
    84,
    box(0, 0, 319, 84, 8, 'url(#brand)'),
    white(292, 76, 48, 0.12),
    white(30, 4, 34, 0.1),
    line('M106.500 28V56M212.500 28V56', '#FFFFFF', 1, { opacity: 0.5 }),
  ),
  'rn/app/taskList/finished': picture(
    88,
    88,
    turned(
      -18,
      44,
      44,
      disc(44, 44, 38, 'none', { stroke: '#00CC99', 'stroke-width': 2.6, opacity: 0.75 }),
      disc(44, 44, 32.5, 'none', { stroke: '#00CC99', 'stroke-width': 1.2, opacity: 0.75, 'stroke-dasharray': '3 3' }),
      text(44, 50.5, 18, '已完成', '#00CC99', { ...bold, opacity: 0.85 }),
      icon('fill/star', 44, 25, 11, 'rgba(0, 204, 153, 0.8)'),
      icon('fill/star', 44, 64, 11, 'rgba(0, 204, 153, 0.8)'),
    ),
  ),
  'rn/app/taskList/rules': picture(
    24,
    56,
    shape('M24 0V56H10A10 10 0 0 1 0 46V10A10 10 0 0 1 10 0Z', 'url(#brand)'),
    text(12.5, 25, 13, '规', '#FFFFFF', bold),
    text(12.5, 42, 13, '则', '#FFFFFF', bold),
  ),
  'rn/app/taskList/upgrade': picture(
    44,
    44,
    disc(22, 22, 22, 'url(#gold)'),
    icon('fill/crown', 22, 21.5, 28, '#FFFFFF'),
  ),
  'rn/app/taskList/details': head(
    150,
    at(
      262,
      26,
      1,
      lifted('#007A5C', 5, turned(6, 40, 50, box(6, 8, 70, 88, 10, '#FFFFFF'))),
      turned(
        6,
        40,
        50,
        box(26, 2, 30, 13, 6, 'url(#gold)'),
        ...[32, 52, 72].map(
          (y, place) =>
            disc(20, y, 6, place < 2 ? 'url(#brand)' : '#EDF4F1') +
            (place < 2 ? icon('bold/check', 20, y, 8, '#FFFFFF') : '') +
            box(32, y - 3, place === 1 ? 26 : 34, 6, 3, '#DCEBE5'),
        ),
      ),
    ),
  ),
  'rn/app/taskList/report': head(
    200,
    at(
      258,
      52,
      1,
      lifted('#007A5C', 5, box(0, 0, 92, 74, 10, '#FFFFFF')),
      ...[20, 34, 28, 46].map((height, place) => box(14 + place * 17, 62 - height, 11, height, 3, 'url(#soft)')),
      line('M18 40 36 26 52 32 72 12', '#FF9A4D', 3),
      disc(72, 12, 4, '#FF9A4D'),
    ),
  ),
  'rn/app/dailyPractice/banner': head(224, calendar(248, 66, 0.92), white(226, 92, 4, 0.8), white(238, 150, 3, 0.6)),
  'rn/app/dailyPractice/share': picture(
    120,
    120,
    box(0, 0, 120, 120, 0, 'url(#brand)'),
    white(106, 12, 40, 0.14),
    calendar(16, 10, 0.84),
  ),
  // The figures stand at the top, the student and the results in the lower third.
  'rn/app/dailyPractice/card': picture(
    343,
    555,
    `<clipPath id="card"><rect width="343" height="555" rx="12"/></clipPath><g clip-path="url(#card)">`,
    box(0, 0, 343, 555, 0, '#FFFFFF'),
    box(0, 0, 343, 400, 0, 'url(#soft)'),
    white(310, 40, 90, 0.5),
    white(24, 190, 60, 0.45),
    shape('M0 330C60 296 120 300 176 322S290 340 343 306V400H0Z', '#BDEEDD'),
    shape('M0 362C70 334 130 352 200 358S300 346 343 352V400H0Z', '#9FE3C8'),
    calendar(96, 186, 1.45),
    sparks(171, 196, 116),
    at(
      236,
      300,
      0.9,
      shape('M26 46C24 22 32 8 48 2 50 22 44 38 30 46Z', '#2FCB93'),
      shape('M24 46C22 30 12 20 0 18 0 34 8 46 22 48Z', '#7BDDA4'),
      shape('M8 46H42L38 78a4 4 0 0 1-4 4H16a4 4 0 0 1-4-4Z', '#FFFFFF'),
    ),
    shape('M0 400C90 384 250 384 343 400V555H0Z', '#FFFFFF'),
    box(24, 24, 26, 26, 7, 'url(#brand)'),
    at(26.5, 26.5, 0.21, mark('#FFFFFF')),
    '</g>',
  ),

  'students/1': student('url(#brand)', '#3A4A54', 'url(#soft)', longHair('#3A4A54')),
  'students/2': student('url(#blue)', '#2F3C46', '#DCEFFF', glasses),
  'students/3': student('url(#orange)', '#6B4A3A', '#FFF0DC', longHair('#6B4A3A'), glasses),
  'students/4': student('url(#violet)', '#4A3A54', '#ECE8FF'),
};
