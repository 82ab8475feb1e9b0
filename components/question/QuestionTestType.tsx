import { StyleSheet, View } from 'react-native';
import { useSelector } from '../../core/store';
import { Label } from '../Label';
import { colors, font, night, size } from '../theme';
import { typeName } from './rules';
import type { QuestionViewProps } from './viewProps';

interface QuestionTestTypeProps extends Pick<QuestionViewProps, 'question' | 'setup'> {
  /** The question's place from 1 and how many there are: in its group when left out; null shows none. */
  position?: readonly [place: number, count: number] | null;
  /** Says how many students got it wrong. */
  showsErrorCount?: boolean;
}

/** The line above a question: its type and its place. */
export function QuestionTestType({ question, setup, position, showsErrorCount }: QuestionTestTypeProps) {
  const [place, count] = position ?? [question.place + 1, question.groupSize];
  const palette = setup.nightPattern ? night : colors;
  const name = useSelector((state) => typeName(state.app.AllTestTypeData, question.alias_id));
  return (
    <View style={styles.line}>
      <Label style={{ color: palette.text, fontSize: font(setup.fontSize) }}>
        {name}
        {showsErrorCount && <Label style={styles.errorCount}>{`  ${question.error_count ?? 0}人做错`}</Label>}
      </Label>
      {position !== null && (
        <Label style={styles.count}>
          <Label style={[styles.place, { color: palette.text }]}>{place}</Label>/{count}
        </Label>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    width: size(345),
    minHeight: size(24),
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  errorCount: { fontSize: font(12), color: colors.textFaint },
  place: { fontSize: font(16), fontWeight: 'bold' },
  count: { fontSize: font(12), color: colors.muted },
});
