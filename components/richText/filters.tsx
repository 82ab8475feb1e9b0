import type { ComponentProps } from 'react';
import { linkPictures, questionPicture, withoutBreaks, withoutTableStyles } from '../../core/richText';
import { Label } from '../Label';
import type { Look } from './look';
import { RichText } from './RichText';

type Html = string | number | null | undefined;

/** The texts of the client's features; they differ in typography and in what is kept of the author's. */
export const question: Look = {
  lineHeight: 25,
  gap: 5,
  keepsLines: true,
  keepsLook: false,
  selectable: true,
  pictureRadius: 10,
  address: questionPicture,
};
const course: Look = { ...question, keepsLines: false, selectable: false, pictureRadius: 0 };
const greyCourse: Look = { ...course, paragraphColor: '#333333' };
const article: Look = { ...course, lineHeight: 20, gap: 0, address: undefined };
const information: Look = {
  ...question,
  gap: 0,
  keepsLines: false,
  keepsLook: true,
  address: undefined,
  centredCells: true,
};

/** Beside the text of an article across the window; its pictures reach over it. */
export const articleMargin = 16;
const whole = (window: number) => window;
const most = (window: number) => 0.8 * window;
const inset = (window: number) => window - 40;

const isEmpty = (html: Html): html is null | undefined | '' => html == null || html === '';

type TextProps = Omit<ComponentProps<typeof RichText>, 'html'>;

const draw = (html: Html, props: TextProps, prepare: (html: string) => string = withoutBreaks) =>
  isEmpty(html) ? <Label /> : <RichText {...props} html={prepare(String(html))} />;

/** Questions, their options and analyses. */
export const filterDom = (html: Html, fontSize?: number, color?: string | null, fullWidth = false) =>
  draw(html, { color: color || undefined, fontSize, look: question, room: fullWidth ? whole : most }, String);

export const filterDomWithColor = (html: Html) => draw(html, { fontSize: 16, look: course, room: inset });

export const filterDomWithWidth = (html: Html) => draw(html, { color: '#666666', look: greyCourse, room: inset });

export const filterInterviewWithWidth = (html: Html, width: number) => draw(html, { look: course, room: () => width });

export const filterArticle = (html: Html, fontSize?: number, color?: string | null, fullWidth = false) =>
  draw(html, {
    color: color || undefined,
    fontSize,
    look: fullWidth ? { ...article, pictureOutset: articleMargin } : article,
    room: fullWidth ? (window) => window - 2 * articleMargin : inset,
  });

/** An article in its author's look; a tap on a picture hands over the article, whose pictures are links. */
export function filterInformationArticle(html: Html, onPicture?: ((html: string) => void) | null) {
  if (isEmpty(html)) return <Label />;
  const linked = linkPictures(withoutTableStyles(String(html)));
  return <RichText html={linked} look={information} onPicture={() => onPicture?.(linked)} room={most} />;
}
