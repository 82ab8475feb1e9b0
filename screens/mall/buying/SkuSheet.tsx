import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseIcon } from '../../../components/dialogs/CloseIcon';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { useBackButton } from '../../../core/navigation';
import { sameId } from '../../../models/ids';
import type { Sku } from '../../../services/goodsDetail';
import { canBuy } from './choice';
import type { BuyingState } from './useBuying';

const nameOf = (sku: Sku) => {
  if (canBuy(sku)) return sku.name;
  return `${sku.name}${sameId(sku.sku_status, 1) ? '(已购买)' : '(已购买部分)'}`;
};

/** Types and subjects to choose from, over the page but not over its buttons. */
export function SkuSheet({ buying }: { buying: BuyingState }) {
  const { groups, chosen, closeSheet, chooseSku, chooseType } = buying;
  useBackButton(closeSheet);
  return (
    <View style={styles.layer}>
      <PressArea accessibilityLabel="收起" activeOpacity={1} onPress={closeSheet} style={styles.outside} />
      <View accessibilityViewIsModal style={styles.sheet}>
        <Label accessibilityRole="header" style={styles.title}>
          选择课程类型
        </Label>
        <CloseIcon name="tongyong-guanbi" onPress={closeSheet} size={size(14)} />
        <ScrollView contentContainerStyle={styles.content}>
          <Label style={styles.heading}>类型</Label>
          <View style={styles.chips}>
            {groups.map(({ category_name }, place) => (
              <Chip
                isChosen={place === chosen?.type}
                // biome-ignore lint/suspicious/noArrayIndexKey: two types may have the same name.
                key={place}
                name={category_name}
                onPress={() => chooseType(place)}
              />
            ))}
          </View>
          <Label style={styles.heading}>科目</Label>
          <View style={styles.chips}>
            {chosen?.group.sku.map((sku) => (
              <Chip
                isChosen={sku.id === chosen.sku.id && canBuy(sku)}
                key={sku.id}
                name={nameOf(sku)}
                onPress={canBuy(sku) ? () => chooseSku(sku.id) : undefined}
              />
            ))}
          </View>
        </ScrollView>
      </View>
    </View>
  );
}

const Chip = ({ name, isChosen, onPress }: { name?: string; isChosen: boolean; onPress?: () => void }) => (
  <PressArea
    accessibilityRole="radio"
    aria-checked={isChosen}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.chip, isChosen && styles.chosen, !onPress && styles.sold]}
  >
    <Label style={[styles.name, isChosen && styles.chosenName]}>{name}</Label>
  </PressArea>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  outside: { flex: 1 },
  sheet: {
    maxHeight: '80%',
    borderTopLeftRadius: size(16),
    borderTopRightRadius: size(16),
    backgroundColor: colors.card,
  },
  title: { marginTop: size(16), fontSize: font(16), fontWeight: 'bold', color: colors.text, textAlign: 'center' },
  content: { padding: size(16), gap: size(12) },
  heading: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: size(10), marginBottom: size(6) },
  chip: {
    minHeight: 40,
    maxWidth: '100%',
    paddingHorizontal: size(14),
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.page,
    borderRadius: size(6),
    backgroundColor: colors.page,
  },
  chosen: { borderColor: colors.brand, backgroundColor: colors.brandSoft },
  sold: { borderColor: colors.line, backgroundColor: colors.line },
  name: { fontSize: font(13), color: colors.textFaint },
  chosenName: { color: colors.brand },
});
