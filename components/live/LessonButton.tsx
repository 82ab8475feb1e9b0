import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Gradient } from '../Gradient';
import { IconFont } from '../IconFont';
import { Label } from '../Label';
import { PressArea, type PressAreaProps, reach } from '../PressArea';
import { colors, font, size } from '../theme';
import type { LessonAction } from './publicLesson';

/** How a button of a public lesson looks; a page has a table of these by what they do. */
export interface ButtonLook {
  text: string;
  /** One colour, or two from corner to corner. */
  fill?: string | readonly [string, string];
  color?: string;
  border?: string;
  /** The mark of what is live stands before the text. */
  isLive?: true;
}

const green = { color: colors.brand, border: '#0ECD96' };

/** The buttons in lists of public lessons. */
export const buttonLooks = {
  reserve: { text: '预约', ...green, fill: colors.brandSoft },
  cancel: { text: '已预约', color: colors.textFaint, border: '#CCCCCC', fill: colors.card },
  live: { text: '直播中', fill: ['#FFD454', '#FFAA6D'], isLive: true },
  replay: { text: '回放', ...green, fill: colors.card },
  play: { text: '播放', ...green, fill: colors.card },
} as const satisfies Record<LessonAction, ButtonLook>;

interface Props extends Pick<PressAreaProps, 'onPress'> {
  look: ButtonLook;
  width?: number;
  height?: number;
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** The button of a public lesson. */
export function LessonButton({ look, width = 60, height = 24, fontSize = 12, style, onPress }: Props) {
  const { text, fill = colors.brand, color = '#FFFFFF', border, isLive } = look;
  const shape = { width: size(width), height: size(height), borderRadius: size(height / 2) };
  return (
    // Once it offers something else it is another one: the second tap of a double tap was not meant for that.
    <PressArea hitSlop={reach(size(height))} key={text} onPress={onPress}>
      <Gradient
        colors={typeof fill === 'string' ? [fill, fill] : fill}
        style={[styles.button, shape, border && { borderWidth: 1, borderColor: border }, style]}
      >
        {isLive && <IconFont color={color} name="zu1561" size={fontSize - 2} />}
        <Label style={{ fontSize: font(fontSize), color }}>{text}</Label>
      </Gradient>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', gap: size(2), alignItems: 'center', justifyContent: 'center' },
});
