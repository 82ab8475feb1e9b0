import { filterDom } from '../richText/filters';
import { font } from '../theme';

interface QuestionTextProps {
  html: string | null | undefined;
  fontSize: number;
  color: string;
}

/** A text of a question. Nothing of it is read anew for another colour. */
export const QuestionText = ({ html, fontSize, color }: QuestionTextProps) =>
  html ? filterDom(html, font(fontSize), color) : null;
