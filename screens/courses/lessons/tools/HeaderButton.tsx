import { StyleSheet } from 'react-native';
import { IconFont } from '../../../../components/IconFont';
import type { IconName } from '../../../../components/iconNames';
import { PressArea } from '../../../../components/PressArea';
import { colors } from '../../../../components/theme';

interface Props {
  name: string;
  icon: IconName;
  color?: string;
  onPress: () => void;
}

export const HeaderButton = ({ name, icon, color = colors.text, onPress }: Props) => (
  <PressArea accessibilityLabel={name} onPress={onPress} style={styles.button}>
    <IconFont color={color} name={icon} size={18} />
  </PressArea>
);

const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
