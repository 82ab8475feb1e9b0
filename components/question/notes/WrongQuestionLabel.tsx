import { StyleSheet, View } from 'react-native';
import { tellFailure } from '../../../core/messages';
import { succeeded } from '../../../core/requests';
import { useSelector } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import type { ErrorTag, Id } from '../../../services/records';
import { Label } from '../../Label';
import { PressArea, reach } from '../../PressArea';
import { colors, font, night, size } from '../../theme';
import { HeadedCard } from '../analysis/HeadedCard';
import { hasTag, type Question, tagSet, toggleTag } from '../rules';
import { studentOf } from '../studentOf';
import type { QuestionViewProps } from '../viewProps';
import { bankId } from './bankId';

const tellUnsaved = tellFailure('错题标签保存失败--');

/** Says so where the school refuses them; until it has them they wait on the phone. */
async function save(question: Question, tags: readonly ErrorTag[]) {
  const fields = { question_id: bankId(question), tag_set: tagSet(question, tags) };
  const reply = await answerQueue.add('saveErrorTag', { user_id: studentOf(question), ...fields });
  if (!succeeded(reply)) tellUnsaved(reply);
}

/** Why the question was missed: any number of the school's tags. */
export function WrongQuestionLabel({ question, onChange, setup }: QuestionViewProps) {
  const tags = useSelector((state) => state.app.AllTestErrorTag);
  const palette = setup.nightPattern ? night : colors;
  if (tags.length === 0) return null;

  function toggle(id: Id) {
    const error_tag = toggleTag(question, id);
    onChange({ error_tag });
    void save({ ...question, error_tag }, tags);
  }

  return (
    <HeadedCard setup={setup} title="错题标签（可多选）">
      <View style={styles.chips}>
        {tags.map(({ id, tag_name }) => {
          const isChosen = hasTag(question, id);
          return (
            <PressArea
              accessibilityRole="checkbox"
              aria-checked={isChosen}
              hitSlop={reach(30)}
              key={id}
              onPress={() => toggle(id)}
              style={[styles.chip, { backgroundColor: isChosen ? colors.brandSoft : palette.chip }]}
            >
              <Label style={[styles.name, { color: isChosen ? colors.brand : palette.chipText }]}>{tag_name}</Label>
            </PressArea>
          );
        })}
      </View>
    </HeadedCard>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: size(10) },
  chip: { height: 30, borderRadius: 15, paddingHorizontal: size(14), justifyContent: 'center' },
  name: { fontSize: font(14) },
});
