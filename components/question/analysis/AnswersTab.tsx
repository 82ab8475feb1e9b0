import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { navigate } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { getRecommendAnswer } from '../../../services/threads';
import { Label } from '../../Label';
import { useLoaded } from '../../loading/useLoaded';
import { PressArea } from '../../PressArea';
import { colors, font, size } from '../../theme';
import { filled } from '../rules';
import { TestAnswerListView } from '../threads/TestAnswerListView';
import type { QuestionViewProps } from '../viewProps';

/** What the teachers answered about a question, loaded when it is opened, and a way to ask them. */
export function AnswersTab({ question: { qid }, setup }: Pick<QuestionViewProps, 'question' | 'setup'>) {
  const { state, data } = useLoaded(
    () => getRecommendAnswer({ userId: getState().app.user.id ?? '', questionId: qid }),
    [qid],
  );
  const isLoading = state === 'loading';
  const ask = () => dispatch(navigate('QuestionAnswering', { pageType: 'chapterAll', parentId: null, testQid: qid }));
  return (
    <>
      {!isLoading && filled(data) ? (
        <TestAnswerListView answers={data} setup={setup} />
      ) : (
        <View style={styles.band}>
          {isLoading && <ActivityIndicator color={colors.brand} />}
          <Label style={styles.message}>{isLoading ? '正在加载，请稍后！' : '暂无答疑'}</Label>
        </View>
      )}
      <View style={styles.footer}>
        <PressArea onPress={ask} style={styles.ask}>
          <Label style={styles.askText}>{'还是不理解?  问老师'}</Label>
        </PressArea>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  band: { height: size(150), alignItems: 'center', justifyContent: 'center', gap: size(8) },
  message: { fontSize: font(14), color: colors.textFaint },
  footer: { paddingVertical: size(10), alignItems: 'center', backgroundColor: colors.card },
  ask: {
    width: size(343),
    height: Math.max(40, size(40)),
    borderRadius: size(20),
    backgroundColor: colors.brand,
    alignItems: 'center',
    justifyContent: 'center',
  },
  askText: { fontSize: font(16), color: '#FFFFFF' },
});
