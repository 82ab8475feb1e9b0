import { StyleSheet, View } from 'react-native';
import { MarkedTab } from '../../../components/MarkedTab';
import { colors, size } from '../../../components/theme';
import type { Id, Major } from '../../../services/records';
import { AnswerNavigation } from './cards/AnswerNavigation';
import { MajorButton } from './MajorButton';
import type { AnswersPlace } from './params';

const tabs = ['已回复', '待解决', '我的收藏'] as const;
const all = { id: 'all', subject_name: '全部' };

interface ListHeaderProps {
  major: Major;
  subjectId: Id | 'all';
  tab: AnswersPlace['answerIndex'];
  hasUnread: boolean;
  onMajor: () => void;
  onSubject: (subjectId: Id | 'all') => void;
  onTab: (tab: AnswersPlace['answerIndex']) => void;
}

/** What the list shows: the kind of questions, their major and its subject. */
export const ListHeader = ({ major, subjectId, tab, hasUnread, onMajor, onSubject, onTab }: ListHeaderProps) => (
  <View style={styles.head}>
    <View style={styles.row}>
      {tabs.map((name, place) => (
        <MarkedTab
          chosenStyle={styles.chosen}
          isChosen={place === tab}
          key={name}
          name={name}
          onPress={() => onTab(place as AnswersPlace['answerIndex'])}
        >
          {place === 0 && hasUnread && <View accessibilityLabel="有未读回复" style={styles.dot} />}
        </MarkedTab>
      ))}
      <MajorButton fontSize={12} name={major.major_name} onPress={onMajor} style={styles.major} />
    </View>
    <AnswerNavigation
      onSubject={({ id }) => onSubject(id)}
      scrollViewStyle={styles.subjects}
      subjectId={subjectId}
      subjectInfo={[all, ...major.subjects]}
    />
  </View>
);

const styles = StyleSheet.create({
  head: { paddingBottom: size(10), gap: size(6) },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: size(6), backgroundColor: colors.card },
  chosen: { fontWeight: 'bold', color: colors.text },
  dot: {
    position: 'absolute',
    top: size(10),
    right: size(5),
    width: size(6),
    height: size(6),
    borderRadius: size(3),
    backgroundColor: colors.alert,
  },
  major: { flex: 1, paddingHorizontal: size(10), justifyContent: 'flex-end' },
  subjects: { marginHorizontal: size(16), marginTop: size(6) },
});
