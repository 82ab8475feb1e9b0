import { StyleSheet, View } from 'react-native';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import type { useSmsCode } from './useSmsCode';

interface CodeButtonProps {
  sms: Pick<ReturnType<typeof useSmsCode>, 'text' | 'press'>;
  look?: 'text' | 'pill' | 'greyPill';
}

/** Has the SMS code sent, and counts until it can be sent again. */
export const CodeButton = ({ sms, look = 'text' }: CodeButtonProps) => (
  <PressArea onPress={() => void sms.press()} style={styles.touch}>
    <View style={look !== 'text' && [styles.pill, look === 'greyPill' && styles.grey]}>
      <Label style={[styles.label, look === 'greyPill' && styles.dark]}>{sms.text}</Label>
    </View>
  </PressArea>
);

const styles = StyleSheet.create({
  touch: { minWidth: size(94), minHeight: 40, height: '100%', alignItems: 'center', justifyContent: 'center' },
  pill: {
    height: 33,
    minWidth: 90,
    marginRight: 8,
    paddingHorizontal: 10,
    borderRadius: 16.5,
    borderWidth: 1,
    borderColor: colors.brand,
    backgroundColor: colors.card,
    alignItems: 'center',
    justifyContent: 'center',
  },
  grey: { borderColor: '#DDDDDD', marginRight: 0 },
  label: { fontSize: font(12), color: colors.brand },
  dark: { color: colors.text },
});
