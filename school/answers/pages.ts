/*
 * Serves complete HTML documents put together from `pageTexts`, except for the live room, which
 * has a handler of its own.
 */
import { type Answers, Plain, Refusal } from '../asked.ts';
import { pageTexts } from '../data/pages.ts';
import { liveRoomPage } from './liveRoomPage.ts';

/** The web pages that the client shows inside itself. */
export const pages: Answers = {
  '/live-room': liveRoomPage,
  '*': ({ path }) => {
    // Only the last segment of the path picks the page, so `/a/b/help` looks up `help`.
    const page = pageTexts[path.split('/').at(-1) ?? ''];
    if (!page) throw new Refusal('没有这个页面', 404);
    const text = page.text.map((line) => `<p>${line}</p>`).join('');
    return new Plain(
      `<!doctype html><html lang="zh-CN"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${page.title}</title><style>body{margin:20px;font:16px/1.8 sans-serif;color:#333}</style>
<h2>${page.title}</h2>${text}</html>`,
      'text/html; charset=utf-8',
    );
  },
};
