import { StyleSheet, View } from 'react-native';
import { FoldLines } from '../../../components/question/review/FoldCard';
import { size } from '../../../components/theme';
import type { Id } from '../../../models/app/records';
import { entries } from '../../../models/replies';
import type { ReviewGroup } from '../../../services/tikuReading';
import { GroupCards } from '../GroupCards';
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
        {entries(group.knowledge_list) && (
          <View style={styles.points}>
            {group.knowledge_list?.map((point) => (
              <Chip
                key={point.knowledge_id}
                onPress={() => onPractise(group, point)}
                text={`${point.knowledge_name}(${point.q_count ?? 0})`}
              />
            ))}
          </View>
        )}
        <FoldLines group={group} onOpen={(part) => onPractise(group, part)} />
      </>
    )}
    onPress={(group, place) => (isWhole(group) ? onPractise(group) : onToggle(place))}
    open={open}
  />
);

const styles = StyleSheet.create({
  points: { paddingBottom: size(15), flexDirection: 'row', flexWrap: 'wrap', gap: size(10) },
});
