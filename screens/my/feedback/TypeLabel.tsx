import { StyleSheet } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';

export const TypeLabel = ({ name }: { name?: string | null }) =>
  name ? <Label style={styles.type}>{name}</Label> : null;

const styles = StyleSheet.create({
  type: {
    alignSelf: 'flex-start',
    paddingHorizontal: size(6),
    borderRadius: 3,
    fontSize: font(11),
    lineHeight: font(18),
    color: colors.underWay,
    backgroundColor: '#FFF0E5',
  },
});
