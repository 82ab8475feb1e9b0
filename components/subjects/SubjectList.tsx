/*
 * Covers its parent with a dark layer that holds a mask and, drawn over it, the subjects as
 * scrolling rows. A press on a row hands its subject to `onChoose`, a press on the mask calls
 * `onClose`. It keeps no state of its own: the parent shows it and takes it away.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { screenH } from '../../core/screen';
import { sameId } from '../../models/ids';
import type { Id, Subject } from '../../services/records';
import { Mask } from '../dialogs/Mask';
import { Gradient } from '../Gradient';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';

interface ListProps {
  subjects: readonly Subject[];
  subjectId: Id | null;
  onChoose: (subject: Subject) => void;
  /**
   * Called for the mask alone; after a choice it is `onChoose` that has to close the list.
   */
  onClose: () => void;
}

/** All subjects of the major, over what stands below the strip. */
export const SubjectList = ({ subjects, subjectId, onChoose, onClose }: ListProps) => (
  <View style={styles.layer}>
    <Mask name="关闭" onPress={onClose} />
    <ScrollView contentContainerStyle={styles.rows} style={styles.list}>
      {subjects.map((subject) => {
        // Decides both the look and what a screen reader is told. The gradient comes before the
        // name, so that the name is drawn over it.
        const isCurrent = sameId(subject.id, subjectId);
        return (
          <PressArea aria-selected={isCurrent} key={subject.id} onPress={() => onChoose(subject)} style={styles.row}>
            <View style={styles.label}>
              {isCurrent && <Gradient style={StyleSheet.absoluteFill} />}
              <Label numberOfLines={1} style={[styles.name, isCurrent && styles.currentName]}>
                {subject.subject_name}
              </Label>
            </View>
          </PressArea>
        );
      })}
    </ScrollView>
  </View>
);

/**
 * `flexGrow: 0` keeps a short list no higher than its rows, which leaves the mask free below it. A
 * long one stops at 60% of the screen, 480 of 800, and scrolls. `overflow` cuts the gradient to
 * the rounded label.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  list: {
    flexGrow: 0,
    maxHeight: 0.6 * screenH,
    borderBottomLeftRadius: size(16),
    borderBottomRightRadius: size(16),
    backgroundColor: colors.page,
  },
  rows: { paddingVertical: size(8) },
  row: { height: size(60), paddingHorizontal: size(16), justifyContent: 'center' },
  label: {
    height: size(44),
    borderRadius: size(22),
    paddingHorizontal: size(16),
    overflow: 'hidden',
    backgroundColor: colors.card,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { fontSize: font(16), color: colors.text },
  currentName: { fontWeight: 'bold', color: '#FFFFFF' },
});
