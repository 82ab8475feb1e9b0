import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../../components/Avatar';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { filterDataisNull } from '../../../core/checks';
import { clockText } from '../../../core/dates';
import { useSelector } from '../../../core/store';
import type { LeagueRanking } from '../../../services/leagues';

/** At most six characters. */
export function shortName(name = '') {
  const characters = [...name];
  return characters.length > 6 ? `${characters.slice(0, 6).join('')}...` : name;
}

/** How the student did himself. */
export function OwnCard({ ranking: { userorder, userscore, usetime } }: { ranking: LeagueRanking }) {
  const { image_icon, user_nicename } = useSelector((state) => state.app.user);
  return (
    <View style={styles.card}>
      <Avatar address={image_icon} width={48} />
      <View style={styles.texts}>
        <Label numberOfLines={1} style={styles.name}>
          {shortName(user_nicename)}
        </Label>
        <Label style={styles.time}>用时:{clockText(usetime)}</Label>
      </View>
      <View style={styles.figure}>
        <Label style={styles.label}>名次</Label>
        <Label ellipsizeMode="middle" numberOfLines={1} style={[styles.value, { color: colors.brand }]}>
          {userorder}
        </Label>
      </View>
      <View style={styles.figure}>
        <Label style={styles.label}>分数</Label>
        <Label numberOfLines={1} style={[styles.value, { color: colors.orange }]}>
          {userscore}
          {filterDataisNull(userscore) && <Label style={styles.unit}>分</Label>}
        </Label>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(8),
    margin: size(16),
    paddingVertical: size(24),
    paddingHorizontal: size(12),
    borderRadius: size(8),
    backgroundColor: colors.card,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.08)',
  },
  texts: { flex: 1, gap: size(6) },
  name: { fontSize: font(15), fontWeight: 'bold', color: colors.text },
  time: { fontSize: font(12), color: colors.textFaint },
  figure: { minWidth: size(52), maxWidth: size(72), gap: size(6), alignItems: 'center' },
  label: { fontSize: font(12), color: colors.textFaint },
  value: { fontSize: font(20), fontWeight: 'bold' },
  unit: { fontSize: font(12), fontWeight: 'normal' },
});
