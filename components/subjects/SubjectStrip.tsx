/*
 * Draws a row of fixed height with the subjects as tabs and a button for the full list at its end.
 * `TabStrip` gets the subjects as entries, and the `tab` function turns a subject into its name,
 * press and styles. Nothing is kept here: a choice goes out through `onChoose`, and the chosen tab
 * follows from the `subjectId` that the parent passes in.
 */
import { Image, StyleSheet, View } from 'react-native';
import { picture } from '../../core/settings';
import type { Id, Subject } from '../../services/records';
import { PressArea } from '../PressArea';
import { RemotePicture } from '../RemotePicture';
import { TabStrip } from '../TabStrip';
import { colors, font, size } from '../theme';

interface StripProps {
  subjects: readonly Subject[];
  subjectId: Id | null;
  onChoose: (subject: Subject) => void;
  /** Opens and closes the list of all subjects. */
  onList: () => void;
}

/** The major's subjects in a row, and the way to the list of them. */
export const SubjectStrip = ({ subjects, subjectId, onChoose, onList }: StripProps) => (
  <View style={styles.row}>
    <TabStrip
      chosenId={subjectId}
      entries={subjects}
      tab={(subject) => ({
        name: subject.subject_name,
        onPress: () => onChoose(subject),
        style: styles.subject,
        nameStyle: styles.name,
        chosenStyle: styles.current,
        mark: <RemotePicture source={{ uri: picture('/rn/app/course/chosen.png') }} style={styles.mark} />,
      })}
    />
    <PressArea accessibilityLabel="切换科目" onPress={onList} style={styles.list}>
      <Image source={require('../../app/assets/images/xue/subjects.png')} style={styles.listPicture} />
    </PressArea>
  </View>
);

/**
 * The mark is positioned absolutely, so it takes no room from the name. The `minWidth` of 40 is
 * not scaled by `size`: a subject with a very short name keeps a tab wide enough to press.
 */
const styles = StyleSheet.create({
  row: { height: size(40), flexDirection: 'row', backgroundColor: colors.page },
  subject: { height: '100%', minWidth: 40, paddingHorizontal: size(16) },
  name: { fontSize: font(16), color: colors.text },
  current: { fontWeight: 'bold' },
  mark: { position: 'absolute', left: size(12), bottom: 0, width: size(24), height: size(10) },
  list: { width: size(47), alignItems: 'center', justifyContent: 'center' },
  listPicture: { width: size(15), height: size(15) },
});
