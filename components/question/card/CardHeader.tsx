import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../IconFont';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, night, size } from '../../theme';

interface CardHeaderProps {
  /** The card tells right from wrong. */
  isMarked: boolean;
  isNight: boolean;
  onRules?(): void;
  onToggle?(): void;
  onRetest?(): void;
}

/** The answer card's title, and what the colours of its cells mean. */
export function CardHeader({ isMarked, isNight, onRules, onToggle, onRetest }: CardHeaderProps) {
  const text = isNight && styles.nightText;
  const dot = (name: string, color?: string) => (
    <View style={styles.meaning}>
      <View style={[styles.dot, color ? { backgroundColor: color } : [styles.open, isNight && styles.nightOpen]]} />
      <Label style={[styles.name, text]}>{name}</Label>
    </View>
  );
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        <Label accessibilityRole="header" style={[styles.title, text]}>
          答题卡
        </Label>
        {onRules && !onRetest && (
          <PressArea onPress={onRules} style={styles.link}>
            <Label style={[styles.linkText, text]}>评分标准</Label>
          </PressArea>
        )}
        {onRetest && (
          <PressArea onPress={onRetest} style={[styles.link, styles.retest, isNight && styles.nightRetest]}>
            <Label style={styles.retestText}>重新测试</Label>
          </PressArea>
        )}
      </View>
      <View style={styles.line}>
        {dot(isMarked ? '正确' : '已做', '#E4FBF5')}
        {isMarked && dot('错误', '#FFE5E5')}
        {dot('未做')}
        {onToggle && !onRetest && (
          <PressArea aria-checked={isMarked} accessibilityRole="switch" onPress={onToggle} style={styles.toggle}>
            <IconFont
              color={isMarked ? '#949494' : colors.muted}
              name={isMarked ? 'datika-xianshi' : 'datika-yinchang'}
              size={13}
            />
            <Label style={styles.toggleText}>显示对错</Label>
          </PressArea>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: size(20), paddingTop: size(8) },
  line: { height: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(20) },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  nightText: { color: colors.muted },
  link: { position: 'absolute', right: 0, height: 40, justifyContent: 'center' },
  linkText: { fontSize: font(14), color: colors.text },
  retest: {
    width: size(86),
    height: size(30),
    borderRadius: size(15),
    alignItems: 'center',
    backgroundColor: colors.brandSoft,
  },
  nightRetest: { backgroundColor: night.brandSoft },
  retestText: { fontSize: font(14), color: colors.brand },
  meaning: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  dot: { width: 16, height: 16, borderRadius: 8 },
  open: { borderWidth: 1, borderColor: '#707070', backgroundColor: colors.card },
  nightOpen: { borderColor: colors.muted, backgroundColor: colors.muted },
  name: { fontSize: font(12), color: colors.text },
  toggle: { height: 40, flexDirection: 'row', alignItems: 'center', gap: size(5) },
  toggleText: { fontSize: font(12), color: colors.muted },
});
