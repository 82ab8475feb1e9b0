import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { SpacedList } from '../../../components/longLists/SpacedList';
import { PressArea } from '../../../components/PressArea';
import { filled } from '../../../components/question/rules';
import { TestAnswerListView } from '../../../components/question/threads/TestAnswerListView';
import { colors, font, size } from '../../../components/theme';
import { UnreadDot } from '../../../components/UnreadDot';
import { currencyDate } from '../../../core/dates';
import { tellFailure } from '../../../core/messages';
import { useSelector } from '../../../core/store';
import { type AnswerItem, getMyCollectAnswer, type SharedAnswer } from '../../../services/threads';
import type { AnswersPlace } from './params';

export const NoQuestions = () => <DefContents msg="当前模块暂无答疑!" type="myAnswer" />;

interface QuestionRowsProps {
  questions: readonly AnswerItem[];
  onOpen: (question: AnswerItem) => void;
}

export const QuestionRows = ({ questions, onOpen }: QuestionRowsProps) => (
  <SpacedList
    contentContainerStyle={styles.list}
    data={questions}
    keyExtractor={({ id }) => String(id)}
    ListEmptyComponent={NoQuestions}
    renderItem={({ item }) => (
      <PressArea onPress={() => onOpen(item)} style={styles.card}>
        <Label numberOfLines={2} style={styles.text}>
          {item.question_desc}
        </Label>
        <Label style={styles.time}>{currencyDate(item.create_time)}</Label>
        <UnreadDot isRead={item.read_status} side="right" />
      </PressArea>
    )}
    space={size(12)}
  />
);

interface CollectedAnswersProps {
  /** Of the major and the subject that are chosen. */
  isShown: (answer: SharedAnswer) => boolean;
  localIndexData: AnswersPlace | null;
}

/** Of one that has lost what it belongs to, nobody can say where it shows. */
const isWhole = ({ user_id, subject_id, major_id }: SharedAnswer) =>
  filled(user_id) && filled(subject_id) && filled(major_id);

/** The answers that the student keeps. What can't be had reads as none. */
export function CollectedAnswers({ isShown, localIndexData }: CollectedAnswersProps) {
  const userId = useSelector((state) => state.app.user.id);
  const collected = useLoaded(() => getMyCollectAnswer({ userId: userId ?? '' }), [userId], {
    onFailure: (reply, error) => error !== undefined && tellFailure('', '获取收藏数据失败---')(reply, error),
  });
  const none = <DefContents msg="当前模块暂无收藏答疑!" type="myAnswer" />;
  const isHere = (answer: SharedAnswer) => isWhole(answer) && isShown(answer);
  return (
    <WhenLoaded
      empty={none}
      failedIsEmpty
      loaded={collected}
      loading={
        <View style={styles.loading}>
          <ActivityIndicator color={colors.textFaint} size="small" />
          <Label style={styles.time}>正在加载...</Label>
        </View>
      }
    >
      {(answers) => (
        <ScrollView contentContainerStyle={styles.list}>
          {!answers.some(isHere) && none}
          {/* Also when all of them belong elsewhere: it knows what the student has changed since they came. */}
          <TestAnswerListView answers={answers} isShown={isHere} localIndexData={localIndexData} />
        </ScrollView>
      )}
    </WhenLoaded>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: size(6), paddingBottom: size(20) },
  card: {
    width: size(343),
    alignSelf: 'center',
    padding: size(15),
    gap: size(10),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  text: { fontSize: font(14), lineHeight: font(22), color: colors.text },
  time: { fontSize: font(12), color: colors.textFaint },
  loading: { height: size(60), flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(8) },
});
