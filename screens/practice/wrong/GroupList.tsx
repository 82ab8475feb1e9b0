import { StyleSheet, View } from 'react-native';
import { size } from '../../../components/theme';
import type { ReviewGroup } from '../../../services/mistakes';
import type { Id } from '../../../services/records';
import { GroupCards } from '../GroupCards';
import { FoldLines } from '../review/FoldCard';
import { partsOf } from '../review/partsOf';
import { hasParts, isWhole } from './book';
import { Chip } from './Chip';

/** Which part of a group is practised; none: all of it. */
export interface Portion {
  knowledge_id?: Id;
  section_id?: Id;
  paper_id?: Id;
}

interface GroupListProps {
  groups: ReviewGroup[];
  /** The place of the open group. */
  open: number | null;
  onToggle(place: number): void;
  onPractise(group: ReviewGroup, portion?: Portion): void;
}

/** The chapters and papers in which the user made mistakes. */
export const GroupList = ({ groups, open, onToggle, onPractise }: GroupListProps) => (
  <GroupCards
    folds={hasParts}
    groups={groups}
    inside={(group) => (
      <>
        <Points group={group} onPractise={onPractise} />
        <FoldLines group={group} onOpen={(part) => onPractise(group, part)} />
      </>
    )}
    onPress={(group, place) => (isWhole(group) ? onPractise(group) : onToggle(place))}
    open={open}
  />
);

function Points({ group, onPractise }: Pick<GroupListProps, 'onPractise'> & { group: ReviewGroup }) {
  const { knowledge_list } = partsOf(group);
  return (
    knowledge_list.length > 0 && (
      <View style={styles.points}>
        {knowledge_list.map((point) => (
          <Chip
            key={point.knowledge_id}
            onPress={() => onPractise(group, point)}
            text={`${point.knowledge_name}(${point.q_count ?? 0})`}
          />
        ))}
      </View>
    )
  );
}

const styles = StyleSheet.create({
  points: { paddingBottom: size(15), flexDirection: 'row', flexWrap: 'wrap', gap: size(10) },
});
