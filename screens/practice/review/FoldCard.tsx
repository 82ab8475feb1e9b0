/*
 * Draws a foldable card for a group of questions and the lines inside it. FoldCard keeps no state
 * of its own: the caller passes isOpen and the icon and hears of taps through onPress. FoldLines
 * can fill an open card; it divides the group with partsOf and hands the tapped paper or section
 * to onOpen.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import type { ReviewGroup } from '../../../services/mistakes';
import type { Count, Id } from '../../../services/records';
import { partsOf } from './partsOf';

interface LineProps {
  name: string | undefined;
  /**
   * Without a count the card and the line show 0道.
   */
  count: Count | undefined;
  onPress(): void;
}

interface FoldCardProps extends LineProps {
  isOpen: boolean;
  /**
   * Nothing here ties the icon to isOpen, so the caller has to change both together.
   */
  icon: 'san-jinru' | 'san-zhedie';
  children?: ReactNode;
}

/** A group of questions to look at again: its name and size, and under the open one what it holds. */
export const FoldCard = ({ name, count, onPress, isOpen, icon, children }: FoldCardProps) => (
  <View style={styles.card}>
    <PressArea aria-expanded={isOpen} onPress={onPress} style={styles.head}>
      <Label numberOfLines={1} style={styles.title}>
        {name}
      </Label>
      <Label style={styles.count}>{count ?? 0}道</Label>
      <View style={styles.space} />
      <IconFont color={colors.textFaint} name={icon} size={16} />
    </PressArea>
    {isOpen && children}
  </View>
);

interface Part {
  /**
   * Both ids are optional because one onOpen takes either kind of part: an entry of paper_list
   * brings no section_id, while one of section_list brings it and perhaps a paper_id too.
   */
  section_id?: Id;
  /** Sections may belong to a paper. */
  paper_id?: Id;
}

/** The papers or sections of an open group, a line each. */
export function FoldLines({ group, onOpen }: { group: ReviewGroup; onOpen(part: Part): void }) {
  // Papers come before sections. A group with both lists shows both, and an empty list adds no
  // lines.
  const { paper_list, section_list } = partsOf(group);
  return (
    <>
      {paper_list.map((paper) => (
        <FoldLine count={paper.q_count} key={paper.paper_id} name={paper.paper_name} onPress={() => onOpen(paper)} />
      ))}
      {section_list.map((section) => (
        <FoldLine
          count={section.q_count}
          key={section.section_id}
          name={section.section_name}
          onPress={() => onOpen(section)}
        />
      ))}
    </>
  );
}

/**
 * The name is cut to one line and may shrink, while the count keeps its width, so a long name
 * cannot push the count out.
 */
const FoldLine = ({ name, count, onPress }: LineProps) => (
  <PressArea onPress={onPress} style={styles.line}>
    <Label numberOfLines={1} style={styles.name}>
      {name}
    </Label>
    <Label style={styles.count}>{count ?? 0}道</Label>
  </PressArea>
);

const styles = StyleSheet.create({
  card: {
    width: size(345),
    marginTop: size(12),
    paddingHorizontal: size(15),
    borderRadius: size(8),
    backgroundColor: colors.card,
    alignSelf: 'center',
  },
  head: { minHeight: size(56), flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: font(18), fontWeight: 'bold', color: colors.text },
  count: { flexShrink: 0, marginLeft: size(10), fontSize: font(14), color: colors.textFaint },
  space: { flexGrow: 1, minWidth: size(10) },
  line: {
    minHeight: size(44),
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  name: { flexShrink: 1, fontSize: font(14), color: colors.textSoft },
});
