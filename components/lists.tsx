import {
  FlatList,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { screenW } from '../core/screen';
import { appConfig } from '../core/settings';
import { Card } from './Card';
import { IconFont } from './IconFont';
import type { IconName } from './iconNames';
import { Label } from './Label';
import { PressArea } from './PressArea';
import { colors, font, size } from './theme';

/** What else a row is given, such as a margin, goes to its style. */
interface ListProps extends ViewStyle {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  hasRightText?: boolean;
  RightText?: string;
  RightTextSty?: StyleProp<TextStyle>;
  rightIcon?: IconName;
  rightIconSty?: StyleProp<TextStyle>;
  hasBottomBorder?: boolean;
  onPress?: () => void;
}

const RightText = ({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) => (
  <Label numberOfLines={1} style={[styles.rightText, style]}>
    {text}
  </Label>
);

/** A row of a settings page. */
export const List = ({
  text,
  textStyle,
  hasRightText,
  RightText: rightText,
  RightTextSty,
  rightIcon = 'san-jinru',
  rightIconSty,
  hasBottomBorder,
  onPress,
  ...style
}: ListProps) => (
  <PressArea activeOpacity={0.5} onPress={() => onPress?.()}>
    <View style={[styles.row, styles.inset, hasBottomBorder && styles.border, style]}>
      <Label numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </Label>
      <View style={styles.right}>
        {hasRightText && <RightText style={RightTextSty} text={rightText} />}
        <IconFont name={rightIcon} size={16} style={rightIconSty} />
      </View>
    </View>
  </PressArea>
);

interface WithIconListProps extends Omit<ListProps, 'hasBottomBorder'> {
  leftIcon: IconName;
  leftIconSize?: number;
  leftIconSty?: StyleProp<TextStyle>;
}

/** The same row with an icon at its left. */
export const WithIconList = ({
  text,
  textStyle,
  hasRightText,
  RightText: rightText,
  RightTextSty,
  rightIcon = 'san-jinru',
  rightIconSty,
  leftIcon,
  leftIconSize = 18,
  leftIconSty,
  onPress,
  ...style
}: WithIconListProps) => (
  <PressArea activeOpacity={0.5} onPress={() => onPress?.()} style={[styles.iconRow, style]}>
    <IconFont name={leftIcon} size={leftIconSize} style={[leftIconSty, styles.leftIcon]} />
    <View style={[styles.row, styles.besideIcon]}>
      <Label numberOfLines={1} style={[styles.text, styles.shorter, textStyle]}>
        {text}
      </Label>
      <View style={styles.right}>
        {hasRightText && <RightText style={RightTextSty} text={rightText} />}
        <IconFont name={rightIcon} size={10} style={[rightIconSty, styles.smallArrow]} />
      </View>
    </View>
  </PressArea>
);

/** A card with one line, an entry of a list. */
export const OnlyTextList = ({ text, onPress }: { text?: string; onPress?: () => void }) => (
  <View style={styles.cardRow}>
    <PressArea activeOpacity={0.5} onPress={() => onPress?.()}>
      <Card color={colors.card} radius={8} style={styles.card}>
        <Label numberOfLines={1} style={styles.cardText}>
          {text}
        </Label>
      </Card>
    </PressArea>
  </View>
);

interface MyTabsProps {
  tabs?: readonly { id: string | number; text: string }[];
  activeItem?: number | string;
  textSty?: StyleProp<TextStyle>;
  onactive1?: () => void;
  onactive2?: () => void;
}

/** A bar of two tabs; the screen decides which is the active one. */
export const MyTabs = ({ tabs = [], activeItem, textSty, onactive1, onactive2 }: MyTabsProps) => (
  <View accessibilityRole="tablist" style={styles.tabs}>
    {tabs.map(({ id, text }, index) => {
      const selected = index === Number(activeItem);
      return (
        <PressArea
          accessibilityRole="tab"
          aria-selected={selected}
          key={id}
          onPress={() => [onactive1, onactive2][index]?.()}
          style={styles.tab}
        >
          <Label style={[styles.tabText, textSty, selected && styles.activeTab]}>{text}</Label>
        </PressArea>
      );
    })}
  </View>
);

/** A list that draws an empty bar for each of its items. */
export const FlatlistA = ({ dataA, listKey, ...box }: ViewProps & { dataA?: readonly unknown[]; listKey?: string }) => (
  <View style={styles.fill} {...box}>
    <FlatList
      data={dataA}
      key={listKey}
      keyExtractor={(_, index) => String(index)}
      renderItem={() => <View style={styles.bar} />}
      style={styles.fill}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { height: 45, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  inset: { marginHorizontal: 10 },
  border: { borderBottomWidth: 1, borderBottomColor: '#F2F2F2' },
  text: { maxWidth: '80%', flexShrink: 0, fontSize: font(14), fontWeight: 'bold', color: colors.text },
  shorter: { maxWidth: '70%' },
  right: { flexShrink: 1, marginLeft: 10, flexDirection: 'row', alignItems: 'center' },
  rightText: { flexShrink: 1, marginRight: 5, fontSize: 12, color: '#6B6B6B' },
  iconRow: { height: 54, paddingLeft: 20, flexDirection: 'row', alignItems: 'center' },
  leftIcon: { width: 20, height: 20, lineHeight: 20, textAlign: 'center', color: '#848C97' },
  besideIcon: { flex: 1, marginLeft: 12, marginRight: 10, paddingRight: 10 },
  smallArrow: { width: 9, height: 13, lineHeight: 13, color: colors.textFaintest },
  cardRow: { width: '100%', marginTop: size(20), alignItems: 'center' },
  card: {
    width: size(345),
    height: size(55),
    paddingHorizontal: size(20),
    borderWidth: 1,
    borderColor: colors.card,
    justifyContent: 'center',
  },
  cardText: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  tabs: { height: size(50), flexDirection: 'row', backgroundColor: appConfig.projectBackgroundColor },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  tabText: { fontSize: font(16), color: colors.text },
  activeTab: { fontSize: font(20), fontWeight: 'bold', color: colors.brand },
  fill: { flex: 1 },
  bar: { width: screenW, height: 20, marginVertical: 20 },
});
