import { StyleSheet, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { ListFoot } from '../../../../components/loading/ListFoot';
import type { Loaded } from '../../../../components/loading/useLoaded';
import { PressArea } from '../../../../components/PressArea';
import { RadioRow } from '../../../../components/RadioRow';
import { colors, font, size } from '../../../../components/theme';
import { Segments } from '../Segments';
import { type Choices, doneStates, levels, type QuestionType, questionTypes } from './choices';
import { Group } from './Group';

interface Props {
  types: Loaded<QuestionType[]>;
  filters: Choices['filters'];
  onChange: (filters: Choices['filters']) => void;
  onClose: () => void;
}

/** What the questions of the test must have in common. */
export const Filters = ({ types, filters, onChange, onClose }: Props) => (
  <View style={styles.groups}>
    <PressArea onPress={onClose} style={styles.close}>
      <Label style={styles.closeText}>取消</Label>
    </PressArea>
    <Group title="题型">
      <RadioRow
        chosen={filters.alias_id}
        onChoose={(alias_id) => onChange({ ...filters, alias_id })}
        options={questionTypes(types.data)}
      />
      {!types.data && <ListFoot list={{ ...types, isEnd: true, more: types.reload, retry: types.reload }} />}
    </Group>
    <Group title="针对练习">
      <Segments
        chosen={filters.test_does}
        onChoose={(test_does) => onChange({ ...filters, test_does })}
        options={doneStates}
      />
    </Group>
    <Group title="试题难度">
      <Segments
        chosen={filters.test_level}
        onChoose={(test_level) => onChange({ ...filters, test_level })}
        options={levels}
      />
    </Group>
  </View>
);

const styles = StyleSheet.create({
  groups: { gap: size(20) },
  close: { position: 'absolute', zIndex: 1, top: -size(8), right: -size(10), padding: size(10) },
  closeText: { fontSize: font(14), color: colors.textFaint },
});
