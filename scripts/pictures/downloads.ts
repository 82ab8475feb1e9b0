import { bold, box, disc, icon, inBox, left, line, type Picture, picture, shape, text, turned } from './kit.ts';

const veil = (opacity: number) => ({ opacity });

/** The head of a category's page; goods may lie over its lower edge. */
const cover = (fill: string, title: string, details: string, glyph: string) =>
  picture(
    375,
    200,
    box(0, 0, 375, 200, 0, `url(#${fill})`),
    disc(326, 176, 128, '#FFFFFF', veil(0.12)),
    disc(22, 12, 64, '#FFFFFF', veil(0.1)),
    text(28, 78, 27, title, '#FFFFFF', { ...bold, ...left }),
    text(28, 106, 14, details, '#FFFFFF', { ...left, opacity: 0.92 }),
    turned(8, 296, 84, box(252, 30, 88, 112, 8, '#FFFFFF', veil(0.28))),
    turned(-4, 292, 86, box(248, 32, 88, 112, 8, '#FFFFFF')),
    turned(-4, 292, 86, icon(`fill/${glyph}`, 292, 78, 52, `url(#${fill})`)),
    turned(-4, 292, 86, line('M264 118H320M264 130H302', '#DDE6E2', 5)),
  );

/** Pictures of course documents. */
export const downloads: Record<string, Picture> = {
  'documents/map-cover': cover('brand', '思维导图', '一章一图，把知识串起来', 'tree-structure'),
  'documents/formulas-cover': cover('violet', '公式速记', '随时翻，随手背', 'function'),
  'documents/papers-cover': cover('orange', '历年真题', '含答案与考点标注', 'exam'),
  'documents/guide-cover': cover('blue', '报考指南', '条件、流程、常见问题', 'compass'),
  'documents/plan-cover': cover('red', '学习计划', '每天一小时，按表推进', 'calendar-dots'),
  /** Behind the goods that are the documents in print. */
  'rn/app/documents/printed': picture(
    345,
    60,
    inBox(
      0,
      0,
      345,
      60,
      10,
      box(0, 0, 345, 60, 0, '#FFF4E3'),
      shape('M232 0H345V60H214Z', '#FFE3BD'),
      disc(20, 66, 34, '#FFFFFF', veil(0.6)),
    ),
  ),
  'adverts/side-course': picture(
    50,
    50,
    disc(25, 25, 24, 'url(#orange)'),
    icon('fill/rocket-launch', 25, 20, 24, '#FFFFFF'),
    text(25, 41, 9, '冲刺班', '#FFFFFF', bold),
  ),
};

/** A kind of file. */
const kind = (glyph: string, tile: string, fill: string) =>
  picture(30, 30, box(0, 0, 30, 30, 8, `url(#${tile})`), icon(`fill/${glyph}`, 15, 15, 19, fill));

const ring = (fill: string, ...inside: string[]) =>
  picture(20, 20, disc(10, 10, 8.5, 'none', { stroke: fill, 'stroke-width': 1.6 }), ...inside);

const tick = (color: string) => line('M6.200 10.300 8.900 13 14 7.600', color, 1.9);

/** Those that the client carries, also for when there is no network. */
export const carriedDownloads: Record<string, Picture> = {
  /** What can be downloaded, and the same once it is on the phone. */
  'downloads/video': kind('video', 'pale', '#AAB4BF'),
  'downloads/videoDone': kind('video', 'soft', 'url(#brand)'),
  'downloads/handout': kind('file-pdf', 'pale', '#AAB4BF'),
  'downloads/handoutDone': kind('file-pdf', 'soft', 'url(#orange)'),
  /** The state of a file. */
  'downloads/none': ring('#C3CCD6'),
  'downloads/downing': ring('#FF8833', line('M10 5.800V13M6.900 10.300 10 13.300 13.100 10.300', '#FF8833', 1.7)),
  'downloads/done': picture(20, 20, disc(10, 10, 9.3, 'url(#brand)'), tick('#FFFFFF')),
  /** The box to mark a file for deletion. */
  'downloads/unmarked': picture(
    20,
    20,
    box(1.8, 1.8, 16.4, 16.4, 4, '#FFFFFF', { stroke: '#C3CCD6', 'stroke-width': 1.6 }),
  ),
  'downloads/marked': picture(20, 20, box(1, 1, 18, 18, 4.6, 'url(#brand)'), tick('#FFFFFF')),
};
