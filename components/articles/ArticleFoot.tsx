import { StyleSheet, View } from 'react-native';
import type { Article } from '../../services/articles';
import { IconFont } from '../IconFont';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import { LikeButton } from './LikeButton';
import { Published } from './Published';
import { newShareArtile } from './share';

/** When the article came out and how many have seen it; the reader shares it, and likes it or takes that back. */
export const ArticleFoot = ({ item }: { item: Article }) => (
  <View style={styles.foot}>
    <Published item={item} />
    <View style={styles.space} />
    <PressArea leadsOut onPress={() => void newShareArtile(item)} style={styles.control}>
      <IconFont color={colors.textFaint} name="fenxiang1" size={size(16)} />
      <Label style={styles.text}>分享</Label>
    </PressArea>
    <LikeButton item={item} />
  </View>
);

const styles = StyleSheet.create({
  foot: {
    height: Math.max(40, size(40)),
    marginBottom: size(-12),
    paddingLeft: size(16),
    paddingRight: size(8),
    flexDirection: 'row',
    alignItems: 'center',
  },
  space: { flex: 1 },
  control: { height: '100%', paddingHorizontal: size(8), flexDirection: 'row', alignItems: 'center', gap: size(4) },
  text: { fontSize: font(12), color: colors.textFaint },
});
