import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { back } from '../../core/navigation';
import { dispatch } from '../../core/store';
import { IconFont } from '../IconFont';
import type { IconName } from '../iconNames';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font } from '../theme';

interface Props extends BackButtonProps {
  title?: string;
  /** The quieter title: neither bold nor spaced by the back button's width. */
  centred?: boolean;
  right?: ReactNode;
  /** Of what stands at the right, where it is wider than the back button: the title stays in the middle. */
  rightWidth?: number;
  background?: string;
  titleStyle?: StyleProp<TextStyle>;
}

/** The width of the back button. */
const side = 40;

/** The header that most screens share. */
export const StackHeader = ({
  title,
  centred,
  right,
  rightWidth = side,
  background,
  titleStyle,
  ...backButton
}: Props) => (
  <HeaderBar background={background}>
    <BackButton {...backButton} />
    <HeaderTitle style={[!centred && styles.bold, { marginLeft: rightWidth - side }, titleStyle]}>{title}</HeaderTitle>
    <View style={[styles.side, { minWidth: rightWidth }]}>{right}</View>
  </HeaderBar>
);

/** A row at the top of a screen, below the phone's status bar. */
export function HeaderBar({ background = colors.card, children }: { background?: string; children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ paddingTop: top, backgroundColor: background }}>
      <View style={styles.row}>{children}</View>
    </View>
  );
}

export const HeaderTitle = ({ children, style }: { children?: ReactNode; style?: StyleProp<TextStyle> }) => (
  <Label accessibilityRole="header" numberOfLines={1} style={[styles.title, style]}>
    {children}
  </Label>
);

interface BackButtonProps {
  /** In place of going back one screen. */
  onBack?: () => void;
  backIcon?: IconName;
  backColor?: string;
  backSize?: number;
}

const goBack = () => void dispatch(back());

export const BackButton = ({
  onBack = goBack,
  backIcon = 'zu863',
  backColor = colors.text,
  backSize = 15,
}: BackButtonProps) => (
  <PressArea accessibilityLabel="返回" activeOpacity={0.5} onPress={() => onBack()} style={styles.side}>
    <IconFont color={backColor} name={backIcon} size={backSize} />
  </PressArea>
);

const styles = StyleSheet.create({
  row: { height: 44, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, textAlign: 'center', fontSize: font(18), color: colors.text },
  bold: { fontWeight: 'bold' },
  side: { minWidth: side, height: 40, alignItems: 'center', justifyContent: 'center' },
});
