import { StyleSheet, View } from 'react-native';
import { navigate } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { IconFont } from '../../IconFont';
import { Label } from '../../Label';
import { PressArea } from '../../PressArea';
import { colors, font, night, size } from '../../theme';
import { HeadedCard } from '../analysis/HeadedCard';
import { knowledgePoints } from '../rules';
import type { QuestionViewProps } from '../viewProps';
import { bankId } from './bankId';

/** The question's knowledge points, and the way to read about them. */
export function KnowledgePointExpansion({ question, setup }: Pick<QuestionViewProps, 'question' | 'setup'>) {
  const { pointChip, text } = setup.nightPattern ? night : colors;
  const open = () =>
    dispatch(navigate('KnowledgePointView', { testQid: bankId(question), sourcePage: 'testQuestion' }));
  const arrow = (
    <PressArea accessibilityLabel="知识点扩展" onPress={open} style={styles.arrow}>
      <IconFont color={text} name="san-jinru" size={14} />
    </PressArea>
  );
  return (
    <HeadedCard aside={arrow} setup={setup} title="知识点">
      <View style={styles.chips}>
        {knowledgePoints(question).map(({ name }) => (
          <View key={name} style={[styles.chip, { backgroundColor: pointChip }]}>
            <Label style={styles.name}>{name}</Label>
          </View>
        ))}
      </View>
    </HeadedCard>
  );
}

const styles = StyleSheet.create({
  // The touch area is larger than the card's heading.
  arrow: { width: 50, height: 50, margin: -15, alignItems: 'center', justifyContent: 'center' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: size(10) },
  chip: { maxWidth: '100%', borderRadius: 4, paddingHorizontal: size(10), paddingVertical: size(5) },
  name: { fontSize: font(14), color: '#FF8A42' },
});
