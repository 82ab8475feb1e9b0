import { question } from '../richText/filters';
import { RichText } from '../richText/RichText';
import { colors, font } from '../theme';

/** The text of an agreement or a notice. */
export const Paper = ({ html, room }: { html: string | undefined; room: (window: number) => number }) =>
  html ? <RichText color={colors.text} fontSize={font(13)} html={html} look={question} room={room} /> : null;
