import { StyleSheet } from 'react-native';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font } from '../theme';

interface TextLinkProps {
  text: string;
  onPress: () => void;
  /** Grey in place of green. */
  quiet?: boolean;
}

/** A text that leads to another page. */
export const TextLink = ({ text, onPress, quiet }: TextLinkProps) => (
  <PressArea accessibilityRole="link" onPress={onPress} style={styles.link}>
    <Label style={[styles.text, quiet && styles.quiet]}>{text}</Label>
  </PressArea>
);

const styles = StyleSheet.create({
  link: { minHeight: 40, justifyContent: 'center' },
  text: { fontSize: font(13), color: colors.brand },
  quiet: { color: colors.textFaint },
});
