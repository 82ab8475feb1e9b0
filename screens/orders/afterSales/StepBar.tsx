/*
 * Draws steps side by side, each with an icon or a ring between two halves of a line and its name
 * beneath. The caller works out the states; the bar looks them up in one table and doesn't check
 * that they follow one another. Names serve as keys, so they must differ within a bar.
 */
import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import type { IconName } from '../../../components/iconNames';
import { Label } from '../../../components/Label';
import { pictured } from '../../../components/named';
import { colors, font, size } from '../../../components/theme';

type StepState = 'passed' | 'current' | 'refused' | 'coming';

/**
 * 'coming' alone has no `icon`, and that is what makes a step draw the ring. 'refused' is a
 * current step too: it has the same words and differs in icon and colour.
 */
const looks: Record<StepState, { said: string; icon?: IconName; color: string; text: string }> = {
  passed: { said: '已完成', icon: 'xuanzhongzhuangtai-06', color: '#666666', text: colors.text },
  current: { said: '当前', icon: 'shenhezhong-03', color: colors.brand, text: colors.text },
  refused: { said: '当前', icon: 'shenqingtuikuan-01', color: colors.alert, text: colors.text },
  coming: { said: '未开始', color: '#CCCCCC', text: colors.textFaintest },
};

/** How far something is that the school does step by step. */
export const StepBar = ({ steps }: { steps: { name: string; state: StepState }[] }) => (
  <View style={styles.bar}>
    {steps.map(({ name, state }, place) => {
      const { said, icon, color, text } = looks[state];
      const isNow = state === 'current' || state === 'refused';
      // The first step hides its left half of the line and the last its right one. They are made
      // transparent rather than left out, so they keep their width and the icon stays centred over
      // its name.
      return (
        <View accessible key={name} style={styles.step}>
          <View style={styles.track}>
            <View style={[styles.line, place === 0 && styles.hidden]} />
            {icon ? (
              <IconFont accessibilityLabel={said} color={color} name={icon} size={20} />
            ) : (
              <View {...pictured(said)} style={styles.ring} />
            )}
            <View style={[styles.line, place === steps.length - 1 && styles.hidden]} />
          </View>
          <Label style={[styles.name, { color: text }, isNow && styles.now]}>{name}</Label>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { paddingVertical: size(16), borderRadius: size(8), flexDirection: 'row', backgroundColor: colors.card },
  step: { flex: 1, alignItems: 'center', gap: size(8) },
  track: { alignSelf: 'stretch', height: size(22), flexDirection: 'row', alignItems: 'center', gap: size(6) },
  line: { flex: 1, height: 1, backgroundColor: '#CCCCCC' },
  hidden: { opacity: 0 },
  ring: { width: size(18), height: size(18), borderWidth: 1, borderRadius: size(9), borderColor: '#CCCCCC' },
  name: { fontSize: font(12) },
  now: { fontWeight: 'bold' },
});
