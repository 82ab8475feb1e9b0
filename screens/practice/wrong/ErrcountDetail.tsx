import { StyleSheet, View } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font } from '../../../components/theme';
import { showToast, tellFailure } from '../../../core/messages';
import { navigate, replace, useBackButton, useParams } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { askForQuestions } from '../../../models/answerQueue';
import { myErrorGetErrorQuestionList } from '../../../services/mistakes';
import type { Id } from '../../../services/records';
import { ErrTestlistView } from '../review/ErrTestlistView';

/** The mistakes of one group of the wrong-question book, one below the other. No page leads here. */
export function ErrcountDetail() {
  const params = useParams<'ErrcountDetail'>();
  const { headName, typeId, sectionId = '', ...ids } = params;
  const subId = useSelector((state) => state.app.currentMajor.subjectId);
  const userId = useSelector((state) => state.app.user.id);
  const asked = { subId, userId, typeId, sectionId, ...ids };
  const questions = useLoaded(() => askForQuestions(() => myErrorGetErrorQuestionList(asked), 'review'), [], {
    onReturn: 'behindAnswers',
    onFailure: tellFailure('错题详情列表获取失败--msg--', '错题详情列表获取失败--err--'),
  });
  const { knowledgeId } = ids;

  const leave = () => dispatch(replace('ErrorQuestionType', { pageName: 'ErrorQuestionType' }));
  useBackButton(leave);

  function expand() {
    if (!questions.data?.length) return showToast({ msg: '暂无知识点！' });
    dispatch(navigate('KnowledgePointView', { knowledgeId, sourcePage: 'errorExercises' }));
  }

  const practise = (_group: number, _place: number, { id }: { id: Id }) =>
    dispatch(
      replace('ErrorExercises', {
        typeid: 'err',
        typeIdData: typeId,
        sectionId,
        ...ids,
        selectid: id,
        pageSourceParams: { ...params, pageName: 'ErrorQuestionType' },
      }),
    );

  return (
    <View style={styles.page}>
      <StackHeader
        onBack={leave}
        right={
          !!knowledgeId &&
          Number(knowledgeId) >= 0 && (
            <PressArea onPress={expand} style={styles.action}>
              <Label style={styles.expand}>扩展</Label>
            </PressArea>
          )
        }
        title={headName}
      />
      <WhenLoaded empty={<DefContents msg="暂无数据" />} loaded={questions}>
        {(groups) => <ErrTestlistView errTest={groups} goErrtest={practise} isCollect={0} />}
      </WhenLoaded>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  action: { minWidth: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  expand: { fontSize: font(14), color: colors.brand },
});
