import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import { sameId } from '../../../../models/ids';
import type { Id } from '../../../../services/records';

interface AnswerNavigationProps<T> {
  subjectInfo: readonly T[];
  subjectId: Id | null | undefined;
  onSubject: (subject: T) => void;
  scrollViewStyle?: StyleProp<ViewStyle>;
}

const isChosen = (id: Id, subjectId: Id | null | undefined) => id === subjectId || sameId(id, subjectId);

/** The subjects of a major as pills in a row. */
export const AnswerNavigation = <T extends { id: Id; subject_name: string }>({
  subjectInfo,
  subjectId,
  onSubject,
  scrollViewStyle,
}: AnswerNavigationProps<T>) => (
  <ScrollView
    contentContainerStyle={styles.row}
    horizontal
    showsHorizontalScrollIndicator={false}
    snapToInterval={size(100)}
    style={[styles.strip, scrollViewStyle]}
  >
    {subjectInfo.map((subject) => {
      const isMarked = isChosen(subject.id, subjectId);
      return (
        <PressArea
          accessibilityRole="tab"
          aria-selected={isMarked}
          hitSlop={{ top: 6, bottom: 6 }}
          key={subject.id}
          onPress={() => onSubject(subject)}
          style={[styles.pill, isMarked && styles.marked]}
        >
          <Label style={[styles.name, isMarked && styles.markedName]}>{subject.subject_name}</Label>
        </PressArea>
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { gap: size(10) },
  pill: {
    minWidth: size(60),
    height: Math.max(30, size(30)),
    paddingHorizontal: size(14),
    borderRadius: size(15),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.card,
  },
  marked: { backgroundColor: colors.chosen },
  name: { fontSize: font(12), color: colors.textFaint },
  markedName: { color: colors.brand },
});
