import { StyleSheet, View } from 'react-native';
import { Button } from '../../../../components/buttons';
import { colors, font, size } from '../../../../components/theme';
import type { OrderSubject } from '../../../../services/afterSales';
import { isLocked } from './subjects';

interface SubjectChoiceProps {
  subjects: readonly OrderSubject[];
  /** Their codes. */
  chosen: readonly string[];
  onPress: (code: string) => void;
}

export const SubjectChoice = ({ subjects, chosen, onPress }: SubjectChoiceProps) => (
  <View style={styles.row}>
    {subjects.map((subject) => {
      const { subject_code, subject_name } = subject;
      const isChosen = chosen.includes(subject_code);
      const look = isLocked(subject) ? 'locked' : isChosen ? 'chosen' : 'free';
      return (
        <Button
          accessibilityRole="checkbox"
          aria-checked={isChosen}
          disabled={look === 'locked'}
          key={subject_code}
          onPress={() => onPress(subject_code)}
          style={[styles.subject, styles[look]]}
          text={subject_name}
          textStyle={[styles.name, look === 'chosen' && styles.chosenName]}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: size(10) },
  subject: { minHeight: size(34), paddingVertical: 0, borderWidth: 1, borderRadius: size(17) },
  locked: { borderColor: '#D8D8D8', backgroundColor: '#D8D8D8' },
  chosen: { borderColor: colors.brand, backgroundColor: colors.brandSoft },
  free: { borderColor: '#DDDDDD' },
  name: { fontSize: font(13), color: colors.textFaint },
  chosenName: { color: colors.brand },
});
