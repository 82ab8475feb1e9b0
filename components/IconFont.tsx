import { StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { type IconName, iconCodes } from './iconNames';
import { Label } from './Label';

type IconFontProps = Omit<TextProps, 'children'> & {
  name: IconName;
  /** Points, whatever the screen's width. */
  size: number;
  color?: TextStyle['color'];
};

/** One glyph of the client's icon font, and like any text it can be pressed. */
export function IconFont({ name, size, color, style, ...rest }: IconFontProps) {
  const isSaid = !!(rest.accessibilityLabel || rest['aria-label'] || rest.onPress);
  return (
    // A glyph has no sound: without a name a screen reader would only stop at it.
    <Label aria-hidden={!isSaid || undefined} {...rest} style={[{ fontSize: size, color }, style, styles.family]}>
      {String.fromCharCode(iconCodes[name])}
    </Label>
  );
}

const styles = StyleSheet.create({
  family: { fontFamily: 'icomoon', fontWeight: 'normal', fontStyle: 'normal' },
});
