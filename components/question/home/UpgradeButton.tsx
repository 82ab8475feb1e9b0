import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GradientButton } from '../../buttons';
import { IconFont } from '../../IconFont';
import { Label } from '../../Label';
import { font, size } from '../../theme';

interface UpgradeButtonProps {
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

export const UpgradeButton = ({ onPress, style }: UpgradeButtonProps) => (
  <GradientButton customBtnStyle={style} onClickBtn={onPress}>
    <Label style={styles.text}>升级智能题库</Label>
    <IconFont color="#FFFFFF" name="suoding" size={16} />
  </GradientButton>
);

const styles = StyleSheet.create({ text: { marginRight: size(5), fontSize: font(16), color: '#FFFFFF' } });
