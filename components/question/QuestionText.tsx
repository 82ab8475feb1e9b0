import { Label } from '../Label';
import { font } from '../theme';

interface QuestionTextProps {
  html: string | null | undefined;
  fontSize: number;
  color: string;
}

export const QuestionText = ({ html, fontSize, color }: QuestionTextProps) =>
  html ? (
    <Label style={{ color, fontSize: font(fontSize), lineHeight: 25 }}>{html.replace(/<[^>]*>/g, '')}</Label>
  ) : null;
