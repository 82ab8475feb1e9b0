/*
 * Shows a field for the points the student gives himself and, below it, the analysis to judge by.
 * What he types goes through `scoreOwn`, and the fields it gives are passed to `onChange`. The
 * field draws `scoreTextValue` of the question, so the text shown is the one last accepted.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { showToast } from '../../../core/messages';
import { Label } from '../../Label';
import { colors, font, night, size } from '../../theme';
import { QuestionText } from '../QuestionText';
import { filled, scoreOwn } from '../rules';
import type { QuestionViewProps } from '../viewProps';

/** In a test, the student gives his written answer points himself, with the analysis before his eyes. */
export function SubjectiveScore({ question, onChange, setup }: QuestionViewProps) {
  const palette = setup.nightPattern ? night : colors;

  function score(text: string) {
    // For refused text nothing is passed on: the toast appears and, as the value is controlled,
    // the field falls back to the text before.
    const scored = scoreOwn(question, text);
    if (scored) onChange(scored);
    else showToast({ msg: '请输入数字！' });
  }

  const card = (title: string, fontSize: number, content: ReactNode) => (
    <View style={[styles.card, { backgroundColor: palette.writtenPanel }]}>
      <View style={styles.heading}>
        <View style={styles.bar} />
        <Label style={[styles.title, { color: palette.written, fontSize: font(fontSize) }]}>{title}</Label>
      </View>
      {content}
    </View>
  );
  // The full marks in the placeholder come from the question's group and are left blank if
  // missing. A question without an analysis shows its answer instead.
  return (
    <View style={[styles.band, { backgroundColor: setup.nightPattern ? palette.panel : palette.page }]}>
      {card(
        '主观题评分：',
        18,
        <TextInput
          accessibilityLabel="主观题评分"
          allowFontScaling={false}
          inputMode="numeric"
          onChangeText={score}
          placeholder={`本题满分${question.group.type_score ?? ''}分`}
          placeholderTextColor={palette.muted}
          style={[styles.input, setup.nightPattern && styles.nightInput]}
          value={question.scoreTextValue ?? ''}
        />,
      )}
      {card(
        '试题解析：',
        16,
        <QuestionText
          color={palette.written}
          fontSize={16}
          html={filled(question.test_analysis) ? question.test_analysis : question.test_answer}
        />,
      )}
    </View>
  );
}

/**
 * The input is at least 40 high: where `size(38)` gives 36 it takes 40, where it gives 42 it takes
 * 42. `nightInput` comes after `input` in the style list, so its colours win at night.
 */
const styles = StyleSheet.create({
  band: { paddingVertical: size(16), gap: size(16) },
  card: { paddingHorizontal: size(15), paddingVertical: size(16), gap: size(12) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  bar: { width: size(4), height: size(16), backgroundColor: colors.brand },
  title: { fontWeight: 'bold' },
  input: {
    width: size(193),
    height: Math.max(40, size(38)),
    borderRadius: size(4),
    paddingHorizontal: size(12),
    paddingVertical: 0,
    fontSize: font(14),
    color: colors.text,
    backgroundColor: colors.field,
  },
  nightInput: { color: colors.brand, backgroundColor: night.card },
});
