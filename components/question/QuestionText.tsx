import { question } from '../richText/filters';
import { RichText } from '../richText/RichText';
import { font } from '../theme';

interface QuestionTextProps {
  html: string | null | undefined;
  fontSize: number;
  color: string;
  /** How wide its pictures may get; four fifths of the window when left out. */
  room?: number;
}

/** A text of a question. Nothing of it is read anew for another colour. */
export const QuestionText = ({ html, fontSize, color, room }: QuestionTextProps) =>
  html ? (
    <RichText
      color={color}
      fontSize={font(fontSize)}
      html={html}
      look={question}
      room={(window) => room ?? 0.8 * window}
    />
  ) : null;
