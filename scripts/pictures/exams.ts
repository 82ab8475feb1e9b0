/*
 * Draws the pictures for leagues, the forecast, paper lists and sync tests, and spreads the four
 * tables into one record. A key that stood in two tables would silently keep the picture of the
 * later one. Wide heads share pageHead, which lays its scene over the green ground and the pale
 * discs, so whatever is passed in ends up on top. The dial is computed instead of written out:
 * scale and the tick marks get their points from onScale, which reads hub.
 */
import { bold, box, disc, header, icon, lifted, line, medal, type Picture, picture, shape, text } from './kit.ts';

/**
 * Makes x the left edge of the words. It is spread together with bold, or with an opacity, into
 * the last argument of text.
 */
const left = { 'text-anchor': 'start' };

/** A green head that fills the width of a page; a white card lies over its lower edge. */
const pageHead = (height: number, ...scene: string[]) =>
  picture(
    375,
    height,
    box(0, 0, 375, height, 0, 'url(#brand)'),
    disc(344, 40, 104, '#FFFFFF', { opacity: 0.1 }),
    disc(20, height - 20, 76, '#FFFFFF', { opacity: 0.08 }),
    ...scene,
  );

/**
 * The three steps of leagueBottom have different heights but end alike at y 80: 54 + 26, 42 + 38
 * and 60 + 20. Their numbers stand 27 apart at 29, 56 and 83, the middles of the boxes, so the
 * list runs 2, 1, 3 from left to right. In rank_bj one thin triangle is turned five times about
 * its own tip at 304 166, which makes the rays behind the trophy; they must come before it in the
 * list.
 */
const leagues: Record<string, Picture> = {
  'rn/app/tiku/league/leagueBottom': picture(
    110,
    80,
    disc(66, 52, 40, 'url(#mist)'),
    box(16, 54, 26, 26, 3, 'url(#grey)'),
    box(42, 42, 28, 38, 3, 'url(#gold)'),
    box(70, 60, 26, 20, 3, 'url(#orange)'),
    ...['2', '1', '3'].map((place, index) => text(29 + index * 27, 74, 12, place, '#FFFFFF', bold)),
    icon('fill/trophy', 56, 25, 34, 'url(#gold)'),
  ),
  'rn/app/tiku/league/rank_bj': pageHead(
    313,
    ...[-50, -25, 0, 25, 50].map((degrees) =>
      shape('M304 166 290 -60H318Z', '#FFFFFF', { opacity: 0.07, transform: `rotate(${degrees} 304 166)` }),
    ),
    lifted('#007A5C', 5, icon('fill/trophy', 304, 158, 92, 'url(#gold)')),
    disc(262, 84, 3, '#FFFFFF', { opacity: 0.85 }),
    disc(350, 92, 4, '#FFE08A', { opacity: 0.85 }),
  ),
  'rn/app/tiku/league/rank_one': medal('gold', '1'),
  'rn/app/tiku/league/rank_two': medal('grey', '2'),
  'rn/app/tiku/league/rank_three': medal('orange', '3'),
};

/** Where the needle turns, and how far the scale lies from there. */
const hub = { x: 91, y: 83.5, radius: 72 };

/** A point of the scale; 0 is its start at the left, 1 its end at the right. */
function onScale(share: number, radius = hub.radius) {
  // Half a turn is spread over the share: 0 gives pi, which points left, 0.5 points straight up
  // and 1 gives zero, which points right.
  const angle = Math.PI * (1 - share);
  // The sine is subtracted because y grows downwards in a picture. A share of 0.3 on the usual
  // radius gives "48.68 25.25", ready to be put into a path. Shares outside 0 to 1 are not held
  // back and would land below the hub.
  return `${(hub.x + radius * Math.cos(angle)).toFixed(2)} ${(hub.y - radius * Math.sin(angle)).toFixed(2)}`;
}

/**
 * The flags 0 0 1 ask for the short arc, drawn clockwise, so from has to be less than to; swapped
 * ends would bend the band the other way. Butt ends stop each colour exactly at its share, and
 * neighbours meet at 0.3 and 0.6 without one running over the other.
 */
const scale = (from: number, to: number, color: string) =>
  line(`M${onScale(from)}A${hub.radius} ${hub.radius} 0 0 1 ${onScale(to)}`, color, 13, { 'stroke-linecap': 'butt' });

/**
 * In the dashboard order matters: the coloured band is 13 wide about radius 72, so it covers 65.5
 * to 78.5, and the white cuts drawn after it go from 64 to 80 to part it fully. The eleven ticks
 * at index / 10 include both ends. In result the bars share a foot at y 190, as their top is 190
 * less the height, and grow less transparent from 0.16 to 0.36.
 */
const forecast: Record<string, Picture> = {
  'rn/app/tiku/forecast/forecast_rotate_icon': picture(
    220,
    220,
    disc(110, 110, 104, 'none', { stroke: '#FFFFFF', 'stroke-width': 2, opacity: 0.35 }),
    disc(110, 110, 90, 'none', { stroke: '#FFFFFF', 'stroke-width': 10, opacity: 0.16 }),
    line('M110 20A90 90 0 0 1 200 110', '#FFFFFF', 10, { opacity: 0.9 }),
    line('M110 200A90 90 0 0 1 47 174', '#FFFFFF', 10, { opacity: 0.55 }),
    disc(6.5, 101, 5, '#FFFFFF'),
    disc(184, 184, 6, '#FFE08A'),
  ),
  'rn/app/tiku/forecast/loading': picture(
    18,
    18,
    disc(9, 9, 9, 'url(#brand)'),
    line('M5.200 9.300 8 12 13 6.600', '#FFFFFF', 1.8),
  ),
  'rn/app/tiku/forecast/result': pageHead(
    230,
    ...[34, 52, 46, 74, 92].map((height, index) =>
      box(222 + index * 27, 190 - height, 15, height, 5, '#FFFFFF', { opacity: 0.16 + index * 0.05 }),
    ),
    line('M229 140 256 122 283 130 310 98 337 78', '#FFE08A', 4),
    disc(337, 78, 6, '#FFE08A'),
    text(24, 122, 22, '看见你的进步', '#FFFFFF', { ...bold, ...left }),
    text(24, 146, 13, '每多做一道题，预测就更准一分', '#FFFFFF', { ...left, opacity: 0.9 }),
  ),
  'rn/app/tiku/forecast/promote-icon': picture(
    16,
    16,
    disc(8, 8, 8, 'url(#brand)'),
    line('M8 12V4.600M4.900 7.600 8 4.500 11.100 7.600', '#FFFFFF', 1.7),
  ),
  'rn/app/tiku/forecast/dashboard': picture(
    176,
    94,
    scale(0, 0.3, '#FF8A7A'),
    scale(0.3, 0.6, '#FFC06B'),
    scale(0.6, 1, '#00CC99'),
    ...[0.3, 0.6].map((share) => line(`M${onScale(share, 64)}L${onScale(share, 80)}`, '#FFFFFF', 2)),
    ...Array.from({ length: 11 }, (_, index) =>
      line(`M${onScale(index / 10, 54)}L${onScale(index / 10, 58)}`, '#C3CCD6', 1.5),
    ),
    disc(hub.x, hub.y, 9, '#DDF8EE'),
    disc(hub.x, hub.y, 5.5, '#3A4A54'),
  ),
  // Its right edge lies on the hub.
  'rn/app/tiku/forecast/pointer': picture(80, 21, shape('M18 10.500 80 6.500V14.500Z', '#3A4A54')),
};

/**
 * The background is a white card of 267 with only the body of a 104 high header laid on it, so the
 * card must come first. The dots take their colour in turn by index, and as const keeps each pair
 * a tuple, so x and y are both known to be there.
 */
const paperLists: Record<string, Picture> = {
  'rn/app/tiku/updateRules/background': picture(
    296,
    267,
    box(0, 0, 296, 267, 12, '#FFFFFF'),
    header(
      296,
      104,
      12,
      disc(148, 48, 34, '#FFFFFF', { opacity: 0.7 }),
      icon('fill/megaphone', 148, 48, 46, 'url(#brand)'),
      ...(
        [
          [84, 30],
          [96, 70],
          [206, 26],
          [216, 64],
        ] as const
      ).map(([x, y], index) => disc(x, y, 3.5, index % 2 ? '#FFD08A' : '#8FE3C8')),
    ).body,
  ),
  'rn/app/tiku/updateRules/close': picture(
    24,
    24,
    disc(12, 12, 11, '#FFFFFF'),
    line('M8 8 16 16M16 8 8 16', '#848C97', 1.8),
  ),
  'rn/app/tiku/updateRules/bullet': picture(8, 8, disc(4, 4, 4, 'url(#brand)')),
};

/**
 * On the card of the header the first two rows have a green dot and the third a grey one. The
 * pencil comes last since it overlaps the card's right edge at 336. The shape of checked fills
 * just the lower right half of its square, with that corner rounded, and the tick has to stay
 * inside this half.
 */
const syncTests: Record<string, Picture> = {
  'rn/app/tiku/syncTest/header': pageHead(
    180,
    text(24, 58, 24, '学完就测', '#FFFFFF', { ...bold, ...left }),
    text(24, 84, 13.5, '自由组卷，及时查漏补缺', '#FFFFFF', { ...left, opacity: 0.92 }),
    lifted('#007A5C', 5, box(258, 22, 78, 100, 9, '#FFFFFF')),
    ...[46, 68, 90].map(
      (y, index) =>
        disc(276, y, 6, index < 2 ? 'url(#brand)' : '#DDE3EA') +
        box(290, y - 3, index === 1 ? 24 : 32, 6, 3, '#DDF3EB'),
    ),
    icon('fill/pencil', 338, 98, 44, 'url(#gold)'),
  ),
  'rn/app/tiku/syncTest/checked': picture(
    20,
    20,
    shape('M20 0V16a4 4 0 0 1-4 4H0Z', '#00CC99'),
    line('M10.200 14.200 12.600 16.400 16.800 11.400', '#FFFFFF', 1.6),
  ),
};

/** Pictures of papers, leagues, the score prediction and synchronised tests. */
export const exams: Record<string, Picture> = {
  ...leagues,
  ...forecast,
  ...paperLists,
  ...syncTests,
  'rn/app/mall/hot': picture(14, 14, icon('fill/fire', 7, 7, 14, 'url(#red)')),
};
