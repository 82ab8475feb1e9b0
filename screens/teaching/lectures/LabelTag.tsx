import { StyleSheet } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import type { QuestionLabel } from '../../../services/teaching';

/** The first of a question's labels, if it has any. */
export const LabelTag = ({ labels }: { labels: readonly QuestionLabel[] }) =>
  labels[0] ? <Label style={styles.tag}>{labels[0].label_name}</Label> : null;

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    paddingVertical: size(2),
    paddingHorizontal: size(8),
    borderRadius: size(4),
    fontSize: font(11),
    color: colors.chipText,
    backgroundColor: colors.strip,
    overflow: 'hidden',
  },
});
