import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { tkPowerStatus } from '../../../models/app/rights';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, size } from '../../theme';
import type { FeatureRights } from './featureRights';

export interface FunctionTile {
  /** The feature's number, where the rights decide whether the tile is shown. */
  id: number;
  title: string;
  details?: string;
  img: string;
}

export interface BlockProps<T extends FunctionTile = FunctionTile> {
  tiles: readonly T[];
  rights: FeatureRights;
  onTile: (tile: T) => void;
}

interface HomeBlockProps<T extends FunctionTile> extends Omit<BlockProps<T>, 'rights'> {
  title: string;
  /** In grey beside the title, in place of the bar before it. */
  subtitle?: string;
  /** At the end of the header. */
  link?: ReactNode;
  /** Without them every tile is shown. */
  rights?: FeatureRights;
  draw: (tile: T) => ReactNode;
  tileStyle?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
}

/** A titled group of the question bank's features. */
export const HomeBlock = <T extends FunctionTile>({
  title,
  subtitle,
  link,
  tiles,
  rights,
  onTile,
  draw,
  tileStyle,
  bodyStyle,
}: HomeBlockProps<T>) => (
  <View style={styles.block}>
    <View style={styles.header}>
      {!subtitle && <View style={styles.bar} />}
      <Label accessibilityRole="header" style={styles.title}>
        {title}
      </Label>
      {subtitle && <Label style={styles.subtitle}>{subtitle}</Label>}
      <View style={styles.link}>{link}</View>
    </View>
    <View style={[styles.body, bodyStyle]}>
      {tiles
        .filter((tile) => !rights || tkPowerStatus(tile, [...rights]))
        .map((tile) => (
          <PressArea accessibilityLabel={tile.title} key={tile.id} onPress={() => onTile(tile)} style={tileStyle}>
            {draw(tile)}
          </PressArea>
        ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { width: size(343), alignSelf: 'center', marginTop: size(16) },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: size(24) },
  bar: { width: size(2), height: size(14), marginRight: size(8), backgroundColor: colors.brand },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  subtitle: { marginLeft: size(10), fontSize: font(12), color: colors.textFaint },
  link: { flex: 1, alignItems: 'flex-end' },
  body: { flexDirection: 'row', marginTop: size(12) },
});
