import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { Progress } from '../../../components/question/chapters/ChapterCard';
import { colors, font, size } from '../../../components/theme';
import type { SpecialSection } from '../../../services/practice';
import { SoftPill } from './SoftPill';
import { Tick } from './Tick';

interface Props {
  section: SpecialSection;
  isLocked: boolean;
  /** Given while the student chooses sections: whether this is one of them. */
  chosen?: boolean;
  onChoose: () => void;
  onStart: () => void;
}

/** A section with its way to the practice, or with its tick while sections are chosen. */
export function SectionRow({ section, isLocked, chosen, onChoose, onStart }: Props) {
  const { section_name, section_desc, does_count, total_count } = section;
  const texts = (
    <View style={styles.texts}>
      <View style={styles.head}>
        <Label numberOfLines={1} style={styles.name}>
          {section_name}
        </Label>
        <Progress done={does_count} total={total_count ?? 0} />
      </View>
      <Label numberOfLines={2} style={styles.about}>
        {section_desc}
      </Label>
    </View>
  );
  if (chosen !== undefined)
    return (
      <PressArea accessibilityRole="checkbox" aria-checked={chosen} onPress={onChoose} style={styles.row}>
        <Tick isOn={chosen} />
        {texts}
      </PressArea>
    );
  return (
    <View style={styles.row}>
      {texts}
      <SoftPill onPress={onStart} text="开始练习">
        {isLocked && <IconFont accessibilityLabel="未解锁" color={colors.brand} name="suoding" size={12} />}
      </SoftPill>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'center',
    width: size(345),
    minHeight: size(80),
    padding: size(15),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  texts: { flex: 1, gap: size(6) },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  name: { flexShrink: 1, fontSize: font(16), fontWeight: 'bold', color: colors.text },
  about: { fontSize: font(12), color: colors.textFaintest },
});
