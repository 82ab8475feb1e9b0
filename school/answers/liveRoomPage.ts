/*
 * Builds the web page of a live room as one HTML string. The message table is written into the
 * page's script as JSON, and in the browser that script makes a button for each entry and lists
 * the address parameters. A click sends the entry's message to the app around the page, or to the
 * parent window when there is no such app. The server side only picks the title and the label.
 */
import { type Answer, Plain } from '../asked.ts';
import { lessonInRoom } from '../courses/lessons.ts';
import { publicLessonInRoom } from '../courses/publicLessons.ts';
import { roomCoupons } from '../data/roomCoupons.ts';
import { lessonVideo } from '../questions.ts';

/** What a room tells the client around it, by the text of its button; the last two are no messages at all. */
const messages: [button: string, message: object | string][] = [
  ['横屏', { type: 'fullScree', status: 1 }],
  ['竖屏', { type: 'fullScree', status: '0' }],
  ['咨询', { type: 'counselling' }],
  ['商品', { type: 'goods' }],
  ['广告', { type: 'infomercial' }],
  ['分享', { type: 'share' }],
  ...roomCoupons.map(({ id, button }): [string, object] => [
    button,
    { type: 'activate', action: 'activate', activityId: `${id}` },
  ]),
  ['收回优惠券', { type: 'activate', action: 'close' }],
  ['乱码', '老师好！'],
  ['空消息', 'null'],
];

const style = `
* { box-sizing: border-box }
body { margin: 0; background: #1f2d28; color: #fff; font: 14px/1.6 sans-serif }
h1 { margin: 0; padding: 12px 64px; font-size: 16px; text-align: center }
video { display: block; width: 100%; max-height: 60vh; background: #000 }
main { padding: 12px 12px 96px }
button { margin: 0 6px 8px 0; padding: 6px 12px; border: 0; border-radius: 16px; background: #00cc99; color: #fff; font-size: 14px }
dl { display: grid; grid-template-columns: auto 1fr; gap: 0 12px; margin: 8px 0; color: #a9bdb5; font-size: 12px }
dd { margin: 0; overflow-wrap: anywhere }`;

/**
 * The text is put together once, when the module loads, so the messages are fixed from then on.
 * Objects are sent as JSON but strings go out unchanged: 'null' parses to null, and the greeting
 * does not parse as JSON at all. Address values are set through textContent and so appear as text,
 * not as markup. The script looks up dl and nav as it runs, which is why the page places it after
 * them.
 */
const script = `
for (const [name, value] of new URLSearchParams(location.search)) {
  for (const [tag, text] of [['dt', name], ['dd', value]]) {
    document.querySelector('dl').append(Object.assign(document.createElement(tag), { textContent: text }));
  }
}
const host = window.ReactNativeWebView;
for (const [text, message] of ${JSON.stringify(messages)}) {
  const said = typeof message === 'string' ? message : JSON.stringify(message);
  const onclick = () => (host ? host.postMessage(said) : parent.postMessage(said, '*'));
  document.querySelector('nav').append(Object.assign(document.createElement('button'), { textContent: text, onclick }));
}`;

/** The page of a live room: its video, a button for each message, and what the address told about the student. */
export const liveRoomPage: Answer = (asked) => {
  // Lessons of courses are tried before public ones. A room that neither knows is not refused; its
  // page opens under a general title.
  const room = Number(asked.optional('room'));
  const name = (lessonInRoom(room) ?? publicLessonInRoom(room))?.name ?? '直播间';
  // This changes the label only; the same video plays in both cases.
  const kind = asked.optional('playback') === 'pd' ? '回放' : '直播中';
  // Plain takes the body together with its content type, which tells the client to read it as a
  // page in UTF-8.
  return new Plain(
    `<!doctype html><html lang="zh-CN"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${name}</title><style>${style}</style>
<h1>${name}</h1><video src="${lessonVideo}" autoplay controls loop muted playsinline></video>
<main>${kind}<nav></nav><dl></dl></main><script>${script}</script></html>`,
    'text/html; charset=utf-8',
  );
};
