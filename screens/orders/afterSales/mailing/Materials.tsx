/*
 * Draws the materials of one group as a dotted list, either bare or under the group's name.
 * WaitApplyForView takes the bare list because there the name sits in a row that can be pressed.
 */
import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { colors, font, size } from '../../../../components/theme';
import type { MaterialGroup } from '../../../../services/afterSales';

/** What a group of materials holds. */
export const Materials = ({ group: { freight } }: { group: MaterialGroup }) => (
  <View style={styles.list}>
    {freight.map(({ id, freight_name }) => (
      <View key={id} style={styles.row}>
        <View style={styles.dot} />
        <Label style={styles.text}>{freight_name}</Label>
      </View>
    ))}
  </View>
);

export const NamedMaterials = ({ group }: { group: MaterialGroup }) => (
  <View style={styles.group}>
    <Label style={materialStyles.name}>{group.subject_name}</Label>
    <Materials group={group} />
  </View>
);

/**
 * Shared by the mailing pages and their cards, so a change here shows in all of them. flexShrink
 * lets a long name wrap beside the check mark.
 */
export const materialStyles = StyleSheet.create({
  page: { padding: size(16), gap: size(12) },
  card: { padding: size(15), borderRadius: size(8), backgroundColor: colors.card },
  name: { flexShrink: 1, fontSize: font(15), fontWeight: 'bold', color: colors.text },
  /** In place of a list without entries. */
  nothing: { paddingVertical: size(20), textAlign: 'center', fontSize: font(14), color: colors.textFaint },
});

/**
 * The dot's margin of 7 and half its height, 2.5, make 9.5, the middle of the text's line height
 * of 19.
 */
const styles = StyleSheet.create({
  group: { gap: size(10) },
  list: { gap: size(8) },
  row: { flexDirection: 'row', gap: size(8) },
  dot: { width: size(5), height: size(5), marginTop: font(7), borderRadius: size(3), backgroundColor: '#CCCCCC' },
  text: { flex: 1, fontSize: font(13), lineHeight: font(19), color: colors.textSoft },
});
