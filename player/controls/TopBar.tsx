import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconFont } from '../../components/IconFont';
import type { IconName } from '../../components/iconNames';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import type { PlayerTheme } from './theme';

interface TopBarProps {
  title?: string;
  theme: PlayerTheme;
  onback: () => void;
  /** Whether there is help. */
  more?: boolean;
  onMorePress?: () => void;
}

/** The bar along a video's upper edge. */
export function TopBar({ title, theme, onback, more, onMorePress }: TopBarProps) {
  const { left, right } = useSafeAreaInsets();
  return (
    <LinearGradient
      colors={['rgba(0, 0, 0, 0.75)', 'transparent']}
      style={[styles.bar, { paddingLeft: left, paddingRight: right }]}
    >
      <BarButton icon="zu863" label="返回" onPress={onback} />
      <Label numberOfLines={1} style={[styles.title, { color: theme.title }]}>
        {title}
      </Label>
      {more && <BarButton icon="help" label="帮助" onPress={onMorePress} />}
    </LinearGradient>
  );
}

const BarButton = ({ label, icon, onPress }: { label: string; icon: IconName; onPress?: () => void }) => (
  <PressArea accessibilityLabel={label} hitSlop={5} onPress={onPress} style={styles.button}>
    <IconFont color="#FFFFFF" name={icon} size={20} />
  </PressArea>
);

const styles = StyleSheet.create({
  bar: { height: 35, flexDirection: 'row', alignItems: 'center', backgroundColor: 'rgba(43, 43, 43, 0.5)' },
  button: { width: 46, height: 35, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, marginLeft: 10, marginRight: 35, fontSize: 16 },
});
