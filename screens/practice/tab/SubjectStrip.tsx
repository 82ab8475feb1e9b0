/*
 * Shows subjects as tabs in a row that scrolls sideways, with a button for the full list at its
 * end. The row and each tab report their layout into state, and an effect scrolls once both the
 * width of the row and the middle of the current tab are known. The choice itself belongs to the
 * caller, who passes subjectId and hears of taps through onChoose.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import type { Id, Subject } from '../../../models/app/records';
import { sameId } from '../../../models/ids';

interface StripProps {
  subjects: readonly Subject[];
  subjectId: Id | null;
  onChoose: (subject: Subject) => void;
  /** Opens and closes the list of all subjects. */
  onList: () => void;
}

/** The major's subjects in a row that keeps the current one in its middle. */
export function SubjectStrip({ subjects, subjectId, onChoose, onList }: StripProps) {
  const strip = useRef<ScrollViewInstance>(null);
  // The visible width of the row, 0 until its first layout.
  const [width, setWidth] = useState(0);
  /** Where the middle of each subject lies, by its id. */
  const [middles, setMiddles] = useState<Record<string, number>>({});
  // Undefined until the tab of the current subject has been laid out, and also when no subject is
  // chosen.
  const middle = middles[String(subjectId)];
  // Half the row's width is taken off to centre the tab: in a row 300 wide, a middle at 400
  // scrolls to 250. A middle at 100 would give -50, so it is held at 0.
  useEffect(() => {
    if (width && middle) strip.current?.scrollTo({ x: Math.max(0, middle - width / 2), animated: true });
  }, [width, middle]);
  return (
    <View style={styles.row}>
      <ScrollView
        horizontal
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        ref={strip}
        showsHorizontalScrollIndicator={false}
      >
        {subjects.map((subject) => {
          const isCurrent = sameId(subject.id, subjectId);
          // A tab at x 120 that is 80 wide has its middle at 160. Several tabs report in a row, so
          // each adds to the latest map; spreading an older one would lose the others. The current
          // name is bold and may be wider, in which case the layout reports again and the row is
          // centred anew.
          return (
            <PressArea
              accessibilityRole="tab"
              aria-selected={isCurrent}
              key={subject.id}
              onLayout={({ nativeEvent: { layout } }) =>
                setMiddles((known) => ({ ...known, [subject.id]: layout.x + layout.width / 2 }))
              }
              onPress={() => onChoose(subject)}
              style={styles.subject}
            >
              <Label style={[styles.name, isCurrent && styles.current]}>{subject.subject_name}</Label>
              {isCurrent && <View style={styles.mark} />}
            </PressArea>
          );
        })}
      </ScrollView>
      <PressArea accessibilityLabel="切换科目" onPress={onList} style={styles.list}>
        <IconFont color={colors.text} name="san-xiala" size={16} />
      </PressArea>
    </View>
  );
}

/**
 * The mark is positioned absolutely, so it takes no room and choosing a subject does not shift its
 * name.
 */
const styles = StyleSheet.create({
  row: { height: size(40), flexDirection: 'row', backgroundColor: colors.page },
  subject: { minWidth: 40, paddingHorizontal: size(16), alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: font(16), color: colors.text },
  current: { fontWeight: 'bold' },
  mark: {
    position: 'absolute',
    bottom: size(3),
    width: size(20),
    height: size(3),
    borderRadius: size(2),
    backgroundColor: colors.brand,
  },
  list: { width: size(44), alignItems: 'center', justifyContent: 'center' },
});
