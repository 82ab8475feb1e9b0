import { StyleSheet, View } from 'react-native';
import { currencyDate } from '../../core/dates';
import type { Article } from '../../services/articles';
import { Label } from '../Label';
import { colors, font, size } from '../theme';

const viewsText = (count: Article['browse_count']) => (Number(count ?? 0) >= 10_000 ? '1w+' : Number(count ?? 0));

/** When an article came out and how many have seen it. */
export const Published = ({ item }: { item: Article }) => (
  <View style={styles.line}>
    {!!item.publish_time && (
      <>
        <Label style={styles.text}>{currencyDate(item.publish_time, 9)}</Label>
        <View style={styles.rule} />
      </>
    )}
    <Label style={styles.text}>{viewsText(item.browse_count)}已看</Label>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: font(12), color: colors.textFaint },
  rule: { width: 1, height: size(10), marginHorizontal: size(8), backgroundColor: colors.divider },
});
