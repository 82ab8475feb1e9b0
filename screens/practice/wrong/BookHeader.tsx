import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { BackButton, HeaderBar } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { modeName } from './ModeMenu';

interface BookHeaderProps {
  /** The menu of the modes is open. */
  hasMenu: boolean;
  /** The settings are open. */
  hasPanel: boolean;
  isExercising: boolean;
  onBack(): void;
  onMode(): void;
  onSettings(): void;
}

export const BookHeader = ({ hasMenu, hasPanel, isExercising, onBack, onMode, onSettings }: BookHeaderProps) => (
  <HeaderBar>
    <View pointerEvents="none" style={styles.middle}>
      <Label accessibilityRole="header" style={styles.title}>
        我的错题
      </Label>
    </View>
    <BackButton onBack={onBack} />
    <View style={styles.space} />
    <PressArea aria-expanded={hasMenu} onPress={onMode} style={styles.action}>
      <Label style={styles.mode}>{modeName(isExercising)}</Label>
      <View>
        <IconFont color={colors.brand} name="san-zhankai" size={8} />
        <IconFont color={colors.brand} name="san-zhedie" size={8} />
      </View>
    </PressArea>
    <PressArea aria-expanded={hasPanel} onPress={onSettings} style={styles.action}>
      <Label style={styles.settings}>管理</Label>
    </PressArea>
  </HeaderBar>
);

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: font(18), fontWeight: 'bold', color: colors.text },
  space: { flex: 1 },
  action: { minHeight: 44, paddingHorizontal: size(6), flexDirection: 'row', alignItems: 'center', gap: size(3) },
  mode: { fontSize: font(14), color: colors.brand },
  settings: { marginRight: size(6), fontSize: font(14), color: colors.textFaint },
});
