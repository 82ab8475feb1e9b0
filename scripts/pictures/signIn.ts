import { at, box, disc, header, icon, lifted, line, mark, type Picture, picture, shape } from './kit.ts';

const logo = picture(56, 56, box(0, 0, 56, 56, 16, 'url(#brand)'), at(5, 5, 0.46, mark('#FFFFFF')));

const way = (fill: string, ...sign: string[]) => picture(44, 44, disc(22, 22, 22, fill), ...sign);

const apple = at(
  10,
  9,
  1,
  shape(
    'M12 8C8 5 1 7 1 14.500 1 21 5 26 8.500 26 10 26 10.800 25.200 12 25.200S14 26 15.500 26C19 26 23 21 23 14.500 23 7 16 5 12 8Z',
    'url(#red)',
  ),
  shape('M12 6C12 2.500 14.500 0 18 0 18 3.500 15.500 6 12 6Z', 'url(#brand)'),
);

const waves = (height: number) =>
  shape(`M0 34C60 6 120 46 200 28S320 4 375 24V${height}H0Z`, '#E4F9F1') +
  shape(`M0 56C80 32 150 68 230 48S340 34 375 46V${height}H0Z`, '#CFF3E6');

export const signIn: Record<string, Picture> = {
  'loginGroup/tvlLogo': logo,
  'loginGroup/Login_logo': logo,
  'loginGroup/navBackLogo': picture(9, 16, line('M7.500 1.500 1.500 8 7.500 14.500', '#333333', 1.8)),
  'loginGroup/closeBack': picture(24, 24, line('M5 5 19 19M19 5 5 19', '#333333', 2)),
  'loginGroup/agreeNike': picture(8, 8, line('M1.200 4.300 3.200 6.200 6.800 2', '#00CC99', 1.4)),
  'loginGroup/phoneLoginIcon': way('#EAF7F2', icon('fill/user', 22, 22, 25, 'url(#brand)')),
  'loginGroup/wechatLoginIcon': way('url(#brand)', icon('fill/chats', 22, 22, 26, '#FFFFFF')),
  'loginGroup/appleLoginIcon': way('#FFF1EE', apple),
  'loginGroup/phoneLoginTop': header(375, 211, 0),
  'loginGroup/login_top': header(
    375,
    211,
    0,
    lifted('#00A37A', 8, box(151.5, 58, 72, 72, 20, 'url(#brand)')),
    at(158, 64, 0.59, mark('#FFFFFF')),
  ),
  'loginGroup/loginViewBottom': picture(375, 85, waves(85)),
  'loginGroup/loginBg': picture(
    375,
    812,
    '<linearGradient id="day" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#DDF8EE"/><stop offset="0.42" stop-color="#FFFFFF"/></linearGradient>',
    box(0, 0, 375, 812, 0, 'url(#day)'),
    shape('M210 0C222 72 300 128 375 118V0Z', '#FFFFFF', { opacity: 0.45 }),
    shape('M270 0C280 40 326 70 375 62V0Z', '#C6F1E2', { opacity: 0.6 }),
  ),
  'loginGroup/rightLoginImage': picture(280, 55, lifted('#00CC99', 5, box(6, 0, 268, 40, 20, 'url(#brand)'))),

  'graphicValidation/slider_rightarrow': picture(
    25,
    25,
    line('M5 12.500H20M13.500 6 20 12.500 13.500 19', '#FFFFFF', 2.4),
  ),
  'graphicValidation/slider_right': picture(25, 25, line('M5 13.200 10.500 18.500 20.500 7', '#52CCBA', 2.8)),
  'graphicValidation/slider_error': picture(
    25,
    25,
    line('M6.500 6.500 18.500 18.500M18.500 6.500 6.500 18.500', '#F57A7A', 2.8),
  ),
};
