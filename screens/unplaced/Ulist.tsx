import { Image, StyleSheet } from 'react-native';
import { Card } from '../../components/Card';
import { IconFont } from '../../components/IconFont';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';
import type { RouteName } from '../../core/navigation';

interface UlistProps {
  userList: {
    id: number;
    /** Its address. */
    leftImage: string;
    title: string;
    rightText?: string;
    routeName: RouteName;
    params?: object;
  }[];
  onchangePage: (routeName: RouteName, params?: object) => void;
}

/** A card of entries, each of which names its route. */
export const Ulist = ({ userList, onchangePage }: UlistProps) => (
  <Card color={colors.card} radius={8} style={styles.card}>
    {userList.map(({ id, leftImage, title, rightText, routeName, params }) => (
      <PressArea key={id} onPress={() => onchangePage(routeName, params)} style={styles.row}>
        <Image source={{ uri: leftImage }} style={styles.icon} />
        <Label style={styles.title}>{title}</Label>
        <Label style={styles.rightText}>{rightText}</Label>
        <IconFont color={colors.textFaint} name="san-jinru" size={12} />
      </PressArea>
    ))}
  </Card>
);

const styles = StyleSheet.create({
  card: { width: size(345), marginTop: size(20), alignSelf: 'center' },
  row: { height: size(48), paddingHorizontal: size(16), gap: size(10), flexDirection: 'row', alignItems: 'center' },
  icon: { width: size(20), height: size(20) },
  title: { flex: 1, fontSize: font(14), color: colors.text },
  rightText: { fontSize: font(12), color: colors.textFaintest },
});
