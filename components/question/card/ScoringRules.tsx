/*
 * Lists, for each question group, its type name over the text of its scoring rule, in a dark box
 * in the middle of the page. The groups come from the caller and the type names from the store;
 * typeName and ruleText turn the two into words. No state is kept here: the button and the
 * dialog's onBack both call onClose, and the caller has to stop rendering the box.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from '../../../core/store';
import { Dialog } from '../../dialogs/Dialog';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { font, size } from '../../theme';
import { type GroupSettings, ruleText, typeName } from '../rules';

/** How the questions of each group score. */
export function ScoringRules({ groups, onClose }: { groups: readonly GroupSettings[]; onClose(): void }) {
  const names = useSelector((state) => state.app.AllTestTypeData);
  return (
    <Dialog animation="none" dim={0} onBack={onClose} place="center">
      <View style={[styles.box, groups.length > 4 && styles.long]}>
        <ScrollView contentContainerStyle={styles.rules}>
          {groups.map((group, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two groups can be of one type, and none moves
            <View key={place} style={styles.rule}>
              <Label style={styles.name}>{typeName(names, group.alias_id)}</Label>
              <Label style={styles.text}>{ruleText(group)}</Label>
            </View>
          ))}
        </ScrollView>
        <View style={styles.foot}>
          <PressArea onPress={onClose} style={styles.button}>
            <Label style={styles.name}>确定</Label>
          </PressArea>
        </View>
      </View>
    </Dialog>
  );
}

/**
 * Only with more than four groups is the height fixed: five groups get size(378) and scroll inside
 * it, while four let the box grow with its content. The button is at least 40 high, however small
 * size(40) comes out.
 */
const styles = StyleSheet.create({
  box: { width: size(238), borderRadius: size(8), backgroundColor: 'rgba(0, 0, 0, 0.9)' },
  long: { height: size(378) },
  rules: { padding: size(20), gap: size(14) },
  rule: { gap: size(4) },
  name: { fontSize: font(14), color: '#FFFFFF' },
  text: { fontSize: font(12), lineHeight: 20, color: '#AAAAAA' },
  foot: { alignItems: 'center' },
  button: {
    width: size(199),
    height: Math.max(40, size(40)),
    borderTopWidth: 1,
    borderTopColor: '#FFFFFF',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
