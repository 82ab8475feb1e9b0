import { StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { Label } from '../../../components/Label';
import { pictured } from '../../../components/named';
import { colors, font, size } from '../../../components/theme';
import type { CategoryDetail } from '../../../services/documents';
import { type Companion, companionsOf } from './companions';

const CompanionCard = ({ companion: { title, desc, name, open } }: { companion: Companion }) => (
  <View style={styles.card}>
    <View style={styles.texts}>
      <View style={styles.head}>
        <Label style={styles.title}>{title}</Label>
        <View style={styles.badge}>
          <Label style={styles.slogan}>{desc}</Label>
        </View>
      </View>
      <Label numberOfLines={1} style={styles.name}>
        {name}
      </Label>
    </View>
    <GradientButton
      btnText="点击查看"
      customBtnStyle={styles.button}
      customTextStyle={styles.buttonText}
      leadsOut
      onClickBtn={open}
    />
  </View>
);

/** What goes with the documents. */
export function CompanionCards({ category }: { category: CategoryDetail }) {
  const companions = companionsOf(category);
  return (
    <View style={styles.block}>
      {companions.length > 1 && (
        <View {...pictured('高效备考组合')} style={styles.side}>
          {[...'高效备考组合'].map((character) => (
            <Label key={character} style={styles.sideText}>
              {character}
            </Label>
          ))}
        </View>
      )}
      <View style={styles.cards}>
        {companions.map((companion) => (
          <CompanionCard companion={companion} key={companion.title} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    marginTop: size(10),
    padding: size(12),
    flexDirection: 'row',
    gap: size(10),
    backgroundColor: colors.card,
  },
  side: {
    width: size(28),
    borderRadius: size(8),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brandSoft,
  },
  sideText: { fontSize: font(13), lineHeight: size(20), fontWeight: 'bold', color: colors.brand },
  cards: { flex: 1, gap: size(8) },
  card: {
    minHeight: size(64),
    padding: size(10),
    borderRadius: size(8),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(8),
    backgroundColor: colors.page,
  },
  texts: { flex: 1, gap: size(8) },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  title: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  badge: {
    flexShrink: 1,
    paddingHorizontal: size(6),
    paddingVertical: size(2),
    borderRadius: size(4),
    backgroundColor: colors.pointChip,
  },
  slogan: { fontSize: font(10), color: colors.orange },
  name: { fontSize: font(12), color: colors.textFaint },
  button: { width: size(68), height: size(26) },
  buttonText: { fontSize: font(12) },
});
