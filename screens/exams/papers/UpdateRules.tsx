import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useAdvertSlot } from '../../../components/adverts/useAdvertSlot';
import { CloseIcon } from '../../../components/dialogs/CloseIcon';
import { Dialog } from '../../../components/dialogs/Dialog';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { screenH, screenW } from '../../../core/screen';
import { picture } from '../../../core/settings';
import { useSelector } from '../../../core/store';
import type { UpdateTips } from '../../../services/advertSlots';
import type { Id } from '../../../services/records';
import { isSeen, markSeen } from './seenRules';

interface UpdateRulesProps {
  subject: Id | null | undefined;
  /** The first chapter of the list. */
  chapter: Id | undefined;
}

/** When papers are updated: a line above them, and a dialog that opens by itself once for each list. */
export function UpdateRules({ subject, chapter }: UpdateRulesProps) {
  const user = useSelector((state) => state.app.user.id);
  const rules = useAdvertSlot(124)?.updateTips[0];
  const [isOpen, setOpen] = useState(false);

  useEffect(() => {
    void isSeen(user, { subid: subject, chapterid: chapter }).then((seen) => !seen && setOpen(true));
  }, [user, subject, chapter]);

  if (!rules) return null;
  const close = () => {
    setOpen(false);
    markSeen(user, { subid: subject, chapterid: chapter }).catch(console.log);
  };
  return (
    <>
      <PressArea onPress={() => setOpen(true)} style={styles.bar}>
        <Label numberOfLines={1} style={styles.notice}>
          {rules.notice}
        </Label>
      </PressArea>
      <Dialog onBack={close} opensItself visible={isOpen}>
        <RulesCard onClose={close} rules={rules} />
      </Dialog>
    </>
  );
}

const drawn = (name: string) => ({ uri: picture(`/rn/app/tiku/updateRules/${name}.png`) });

const RulesCard = ({ rules, onClose }: { rules: UpdateTips; onClose(): void }) => (
  <View accessibilityViewIsModal style={styles.card}>
    <Image resizeMode="cover" source={drawn('background')} style={StyleSheet.absoluteFill} />
    <Label accessibilityRole="header" style={styles.title}>
      更新规则
    </Label>
    <ScrollView contentContainerStyle={styles.rules}>
      {rules.list.map((rule) => (
        <View key={rule} style={styles.rule}>
          <Image source={drawn('bullet')} style={styles.bullet} />
          <Label style={styles.text}>{rule}</Label>
        </View>
      ))}
    </ScrollView>
    <CloseIcon onPress={onClose}>
      <Image source={drawn('close')} style={styles.cross} />
    </CloseIcon>
  </View>
);

const height = 0.4 * screenH;
const styles = StyleSheet.create({
  bar: { minHeight: 40, paddingHorizontal: size(15), justifyContent: 'center', backgroundColor: '#FFF7E8' },
  notice: { fontSize: font(13), color: '#FF8A00' },
  // Tall phones see less of the picture's sides.
  card: { width: 0.79 * screenW, height, borderRadius: size(12), backgroundColor: colors.card, overflow: 'hidden' },
  title: {
    marginTop: 0.4 * height,
    fontSize: font(18),
    fontWeight: 'bold',
    color: colors.text,
    textAlign: 'center',
  },
  rules: { paddingHorizontal: size(18), paddingVertical: size(6), gap: size(4) },
  rule: { flexDirection: 'row', gap: size(8) },
  bullet: { width: size(8), height: size(8), marginTop: size(5) },
  text: { flex: 1, fontSize: font(12), lineHeight: size(18), color: colors.textSoft },
  cross: { width: size(24), height: size(24) },
});
