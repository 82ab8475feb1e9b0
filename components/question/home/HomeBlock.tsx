import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { tkPowerStatus } from '../../../models/app/rights';
import { BlockHeader } from '../../BlockHeader';
import { PressArea } from '../../PressArea';
import { size } from '../../theme';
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
  /** See `BlockHeader`. */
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
    <BlockHeader subtitle={subtitle} title={title}>
      {link}
    </BlockHeader>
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
  body: { flexDirection: 'row', marginTop: size(12) },
});
