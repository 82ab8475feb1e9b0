import { StyleSheet } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { askToActivate } from '../../../components/prompts';
import { HeadedCard } from '../../../components/question/analysis/HeadedCard';
import { findRight, isHeld } from '../../../components/question/home/featureRights';
import { waitsForRights } from '../../../components/question/home/waitsForRights';
import type { QuestionViewProps } from '../../../components/question/viewProps';
import { colors, font, size } from '../../../components/theme';
import { useSubmission } from '../../../components/useSubmission';
import { useWaitingSign } from '../../../components/useWaitingSign';
import { tellFailure } from '../../../core/messages';
import { replace, useParams } from '../../../core/navigation';
import { succeeded } from '../../../core/requests';
import { dispatch, getState } from '../../../core/store';
import { currentStudent } from '../../../models/app/currentStudent';
import { currentSubject } from '../../../models/app/currentSubject';
import { myErrorGetSimilar } from '../../../services/mistakes';

/** The feature's number among the rights. */
const similarQuestions = 11;

const tellNone = tellFailure('暂无相似题--msg--', '暂无相似题--err--');

/** Leads from a wrong question to others of its kind. */
export function SimilarQuestions({ question, setup }: Pick<QuestionViewProps, 'question' | 'setup'>) {
  const params = useParams<'ErrorExercises'>();
  const { isSending, submit } = useSubmission();
  useWaitingSign(isSending);
  function practise() {
    if (params.typeid !== 'err' || waitsForRights(practise)) return;
    const rights = currentSubject(getState().app)?.testlib_permission ?? [];
    if (!isHeld(findRight(rights, similarQuestions))) return askToActivate('题库页面');
    const { userId } = currentStudent();
    const similar = { ...params, typeid: 'similar' as const, questionId: question.qid, selectid: question.id };
    void submit(() => myErrorGetSimilar({ userId, questionId: question.qid }), {
      isDone: (reply) => succeeded(reply) && !!reply.data?.length,
      leadOn: () => dispatch(replace('ErrorExercises', similar)),
      onFailure: tellNone,
    });
  }
  const link = (
    <PressArea onPress={practise} style={styles.link}>
      <Label style={styles.linkText}>去做题</Label>
      <IconFont color={colors.brand} name="you" size={12} />
    </PressArea>
  );
  return (
    <HeadedCard aside={link} setup={setup} title="刷同类型题">
      <Label style={styles.note}>精选3～5道同类型题</Label>
    </HeadedCard>
  );
}

const styles = StyleSheet.create({
  // The touch area is higher than the card's heading.
  link: {
    height: 44,
    marginVertical: -12,
    paddingLeft: size(20),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
  },
  linkText: { fontSize: font(14), color: colors.brand },
  note: { fontSize: font(12), color: colors.textFaint },
});
