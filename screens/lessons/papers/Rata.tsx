import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { PressArea } from '../../../components/PressArea';
import { colors, size as scaled } from '../../../components/theme';

interface RataProps {
  /** How many stars are lit. */
  value?: number | string;
  max?: number;
  /** Before each star. */
  margin?: number;
  size?: number;
  /** Without it the stars only show. */
  onChange?: (stars: number) => void;
}

/** A rating in stars. */
export const Rata = ({ value = 3, max = 5, margin = 5, size = 20, onChange }: RataProps) => (
  <View style={styles.row}>
    {Array.from({ length: max }, (_, place) => {
      const star = place + 1;
      const isLit = star <= Number(value);
      return (
        <PressArea
          accessibilityLabel={`${star}星`}
          accessibilityRole={onChange ? 'radio' : 'image'}
          aria-checked={star === Number(value)}
          disabled={!onChange}
          hitSlop={{ top: 8, bottom: 8 }}
          key={star}
          onPress={() => onChange?.(star)}
          style={[styles.star, { paddingLeft: scaled(margin) }]}
        >
          <IconFont color={isLit ? colors.brand : '#ECECEC'} name="duobianxing47" size={size} />
        </PressArea>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  star: { paddingVertical: scaled(6) },
});
