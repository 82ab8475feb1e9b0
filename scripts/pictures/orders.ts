import { empty } from './defaults.ts';
import { sparks, subject } from './dialogs.ts';
import { bold, box, disc, header, icon, inBox, lifted, line, type Picture, picture, shape, text } from './kit.ts';

/** What became of a request, on a sheet of paper. */
const verdict = (fill: string, glyph: string) =>
  picture(
    228,
    148,
    disc(114, 70, 62, 'url(#mist)'),
    `<ellipse cx="114" cy="136" rx="84" ry="8" fill="#E4F3EE"/>`,
    lifted('#4FBF9C', 5, box(70, 18, 88, 108, 10, '#FFFFFF')),
    line('M86 42H142M86 58H142M86 74H122', '#D3EBE2', 6),
    disc(150, 104, 25, '#FFFFFF'),
    disc(150, 104, 21, `url(#${fill})`),
    icon(`bold/${glyph}`, 150, 104, 25, '#FFFFFF'),
    disc(48, 40, 4, '#BFEEDD'),
    disc(184, 34, 4, '#FFD08A'),
  );

/** Above the amount, when a payment has ended. */
const ended = (fill: string, glyph: string) =>
  picture(
    375,
    80,
    box(0, 0, 375, 80, 0, 'url(#soft)'),
    disc(330, 76, 60, '#FFFFFF', { opacity: 0.45 }),
    disc(40, -6, 46, '#FFFFFF', { opacity: 0.4 }),
    disc(187.5, 40, 27, '#FFFFFF'),
    disc(187.5, 40, 22, `url(#${fill})`),
    icon(`bold/${glyph}`, 187.5, 40, 26, '#FFFFFF'),
  );

export const orders: Record<string, Picture> = {
  'rn/app/my/orderSuspend/os_result': verdict('brand', 'check'),
  'rn/app/my/orderSuspend/os_result_bg': verdict('red', 'x'),
  'rn/app/my/orderSuspend/os_pop': picture(
    329,
    170,
    inBox(
      0,
      0,
      329,
      170,
      12,
      box(0, 0, 329, 170, 0, '#FFFFFF'),
      disc(300, 6, 66, '#EFFAF6'),
      disc(20, 164, 54, '#F3FBF8'),
    ),
  ),
  /** Its upper part closes it; then the left half changes the address, and the right half pays. */
  'rn/app/order/addressCheck': picture(
    300,
    291,
    ...[header(300, 100, 12, sparks(150, 44, 66), subject(150, 46, 58, 'fill/map-pin')).body],
    line('M272 16l11 11M283 16l-11 11', '#7FA99B', 2),
    inBox(0, 100, 300, 191, 0, box(0, 88, 300, 203, 12, '#FFFFFF')),
    text(150, 128, 18, '请核对收货地址', '#333333', bold),
    text(150, 158, 13.5, '商品将寄往订单上的地址，', '#777777'),
    text(150, 180, 13.5, '发货后不能再修改', '#777777'),
    box(24.75, 220.75, 116.5, 40.5, 20.25, '#FFFFFF', { stroke: '#00CC99', 'stroke-width': 1.5 }),
    text(83, 246.5, 15, '修改地址', '#00CC99'),
    box(159, 220, 118, 42, 21, 'url(#brand)'),
    text(218, 246.5, 15, '确认支付', '#FFFFFF', bold),
  ),
};

const round = (fill: string, glyph: string) =>
  picture(24, 24, disc(12, 12, 12, fill), icon(glyph, 12, 12, 15, '#FFFFFF'));

const ring = (color: string) => disc(9, 9, 8.2, '#FFFFFF', { stroke: color, 'stroke-width': 1.4 });
const chosen = disc(9, 9, 9, 'url(#brand)') + line('M5.200 9.300 7.900 12 12.900 6.600', '#FFFFFF', 1.8);

/** Those that the client carries. */
export const carriedOrders: Record<string, Picture> = {
  'defaultPage/myCourse': empty(
    shape('M58 46H152L144 113a6 6 0 0 1-6 5H72a6 6 0 0 1-6-5Z', 'url(#brand)'),
    line('M84 58V42a21 21 0 0 1 42 0V58', '#7FBFA8', 6),
    icon('fill/graduation-cap', 105, 88, 40, '#FFFFFF'),
  ),
  'usercenter/courseToMallBtn': picture(180, 48, lifted('#00CC99', 4, box(6, 1, 168, 38, 19, 'url(#brand)'))),
  'my/switch_icon': picture(18, 18, chosen),
  'my/switch_icon_bg': picture(18, 18, ring('#CCCCCC')),
  'order/order_adress': picture(18, 18, icon('fill/map-pin', 9, 9, 18, 'url(#brand)')),
  'order/wechat': round('url(#brand)', 'fill/chats'),
  'order/alipay': picture(24, 24, disc(12, 12, 12, 'url(#blue)'), text(12, 16.8, 13.5, '支', '#FFFFFF', bold)),
  'order/payButton': picture(124, 40, box(0, 0, 124, 40, 20, 'url(#orange)')),
  'order/succeeded': ended('brand', 'check'),
  'order/failed': ended('red', 'x'),
  'order/noAddress': empty(
    shape('M52 52 84 40 126 54 158 42V104L126 116 84 102 52 114Z', 'url(#paper)', {
      stroke: '#D3E3DD',
      'stroke-width': 2,
    }),
    line('M84 42V101M126 55V115', '#D3E3DD', 2),
    shape('M105 18a23 23 0 0 1 23 23c0 17-23 40-23 40S82 58 82 41a23 23 0 0 1 23-23Z', 'url(#brand)'),
    disc(105, 41, 9, '#FFFFFF'),
  ),
};
