import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { Spinner } from '../../../components/loading/Spinner';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import type { Address } from '../../../services/records';
import { addressText } from './addressText';

const marks = {
  set: require('../../../app/assets/images/my/switch_icon.png'),
  unset: require('../../../app/assets/images/my/switch_icon_bg.png'),
};

export const isDefault = ({ default_option }: Address) => Number(default_option) === 1;

interface AddressCardProps {
  address: Address;
  /** The page that asks has it by now. */
  isMarked: boolean;
  /** It is being deleted, or made the default. */
  isChanging: boolean;
  onChoose: () => void;
  onMakeDefault: () => void;
  onDelete: () => void;
  onEdit: () => void;
}

export function AddressCard({
  address,
  isMarked,
  isChanging,
  onChoose,
  onMakeDefault,
  onDelete,
  onEdit,
}: AddressCardProps) {
  const isSet = isDefault(address);
  const mark = isMarked ? <Image source={marks.set} /> : <Label style={styles.choose}>选择</Label>;
  return (
    <View style={styles.card}>
      <PressArea aria-selected={isMarked} onPress={onChoose} style={styles.choice}>
        <View style={styles.texts}>
          <View style={styles.line}>
            <Label numberOfLines={1} style={styles.name}>
              {address.username}
            </Label>
            <Label style={styles.phone}>{address.telnumber}</Label>
          </View>
          <Label numberOfLines={2} style={styles.address}>
            {addressText(address)}
          </Label>
        </View>
        {isChanging ? <Spinner says="正在提交" /> : mark}
      </PressArea>
      <View style={styles.actions}>
        <PressArea aria-selected={isSet} onPress={onMakeDefault} style={[styles.action, styles.default]}>
          <Image source={isSet ? marks.set : marks.unset} style={styles.mark} />
          <Label style={[styles.actionText, { color: isSet ? colors.brand : colors.textFaintest }]}>设为默认</Label>
        </PressArea>
        <PressArea onPress={onDelete} style={styles.action}>
          <Label style={styles.actionText}>删除</Label>
        </PressArea>
        <PressArea onPress={onEdit} style={styles.action}>
          <Label style={styles.actionText}>编辑</Label>
        </PressArea>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: size(15), borderRadius: size(8), backgroundColor: colors.card },
  choice: { minHeight: size(84), paddingVertical: size(15), flexDirection: 'row', alignItems: 'center', gap: size(12) },
  texts: { flex: 1, gap: size(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: size(12) },
  name: { flexShrink: 1, fontSize: font(16), fontWeight: 'bold', color: colors.text },
  phone: { fontSize: font(14), color: colors.text },
  address: { fontSize: font(13), lineHeight: font(19), color: colors.textSoft },
  choose: {
    paddingHorizontal: size(10),
    borderRadius: size(12),
    fontSize: font(12),
    lineHeight: size(24),
    color: colors.textSoft,
    backgroundColor: colors.chip,
    overflow: 'hidden',
  },
  actions: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: colors.line },
  action: { minWidth: 48, minHeight: size(44), alignItems: 'center', justifyContent: 'center' },
  default: { marginRight: 'auto', flexDirection: 'row', gap: size(6) },
  mark: { width: size(15), height: size(15) },
  actionText: { fontSize: font(13), color: colors.textSoft },
});
