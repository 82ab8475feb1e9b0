/*
 * Builds small pictures for dialogs and buttons out of kit shapes and files them in one record,
 * whose keys are the picture names. Shape helpers return markup strings that are joined with +,
 * while picture and header wrap such strings into a Picture of a given size. Because a header is
 * already a Picture, a taller drawing that wants it inside has to take its body, as perfectInfo
 * does.
 */
import { bold, box, disc, header, icon, lifted, line, type Picture, picture, text } from './kit.ts';

const target = (fill: string, source: string) =>
  picture(72, 72, disc(36, 36, 36, fill), icon(source, 36, 36, 38, '#FFFFFF'));

/** What a dialog is about, on a white tile in the middle of its head. */
export const subject = (x: number, y: number, size: number, source: string, fill = 'url(#brand)') =>
  lifted('#4FBF9C', 5, box(x - size / 2, y - size / 2, size, size, size * 0.28, '#FFFFFF')) +
  icon(source, x, y, size * 0.66, fill);

/**
 * Gives markup, not a Picture, so it can go into a header before the subject. The path draws a
 * plus: with x 148, y 40 and spread 62 it starts at 100 58, runs 10 across, steps back 5 and up 5,
 * then goes 10 down, which centres it on 105 58.
 */
export const sparks = (x: number, y: number, spread: number) =>
  [
    disc(x - spread, y - 12, 4, '#7BDDB9'),
    disc(x + spread, y + 6, 5, '#FFD08A'),
    disc(x + spread - 16, y - 22, 3, '#7BDDB9'),
    line(`M${x - spread + 14} ${y + 18}h10m-5-5v10`, '#7BDDB9', 2.5),
  ].join('');

const action = (source: string) => picture(20, 20, icon(source, 10, 10, 20, 'url(#brand)'));

/**
 * In perfectInfo the head is 112 high in a picture of 258.5, and the words and the button fill the
 * rest.
 */
export const dialogs: Record<string, Picture> = {
  weixin: target('url(#brand)', 'fill/chats'),
  frendQuan: target('url(#orange)', 'fill/users-three'),
  copyLink: target('url(#blue)', 'bold/link'),

  hold: picture(250, 250, box(0, 0, 250, 250, 0, '#F0F4F3'), icon('fill/image', 125, 125, 76, '#D3DEDA')),
  endOfTest: header(296, 86, 8, sparks(148, 40, 62), subject(148, 42, 54, 'fill/exam')),
  perfectInfo: picture(
    295,
    258.5,
    ...[header(295, 112, 8, sparks(147.5, 52, 70), subject(147.5, 54, 64, 'fill/identification-card')).body],
    line('M264 16 276 28M276 16 264 28', '#7FA99B', 2),
    text(147.5, 146, 18, '完善信息', '#333333', bold),
    text(147.5, 174, 13, '补全资料，学习记录永久保存', '#999999'),
    box(37.5, 200, 220, 38, 19, 'url(#brand)'),
    text(147.5, 224.5, 15, '去完善', '#FFFFFF'),
  ),
  'usercenter/goLoginBg': header(254, 93, 8, sparks(127, 42, 58), subject(127, 45, 54, 'fill/lock-key')),
  'usercenter/cancle': picture(
    20,
    20,
    disc(10, 10, 10, '#FFFFFF'),
    line('M6.800 6.800 13.200 13.200M13.200 6.800 6.800 13.200', '#999999', 1.6),
  ),
  'usercenter/btn': picture(136, 41, lifted('#00CC99', 4, box(4, 0, 128, 32, 16, 'url(#brand)'))),
  'teacherDetail/blessingBg': header(329, 118, 8, sparks(164.5, 54, 78), subject(164.5, 56, 66, 'fill/bell-ringing')),

  'tiku/chapterPractice': action('fill/pencil-line'),
  'tiku/chapterTest': action('fill/exam'),
  'tiku/backProblemModel': action('fill/brain'),
  'tiku/segmentalPractice': action('fill/list-checks'),
};
