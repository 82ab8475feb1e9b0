import { StyleSheet, View } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { ErrTestlistView } from '../../../components/question/review/ErrTestlistView';
import { tellFailure } from '../../../components/question/review/tellFailure';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font } from '../../../components/theme';
import { useLoaded } from '../../../components/useLoaded';
import { showToast } from '../../../core/messages';
import { navigate, replace, useBackButton, useParams } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { entries } from '../../../models/replies';
import { myErrorGetErrorQuestionList } from '../../../services/tikuReading';

/** The mistakes of one group of the wrong-question book, one below the other. */
export function ErrcountDetail() {
  const { headName, typeId, sectionId = '', ...ids } = useParams<'ErrcountDetail'>();
  const subId = useSelector((state) => state.app.currentMajor.subjectId);
  const userId = useSelector((state) => state.app.user.id);
  const { data } = useLoaded(
    () => myErrorGetErrorQuestionList({ subId, userId, typeId, sectionId, ...ids }),
    [],
    tellFailure('错题详情列表获取失败--msg--', '错题详情列表获取失败--err--'),
  );
  const questions = entries(data);
  const { knowledgeId } = ids;

  const leave = () => dispatch(replace('ErrorQuestionType', { pageName: 'ErrorQuestionType' }));
  useBackButton(leave);

  function expand() {
    if (!questions) return showToast({ msg: '暂无知识点！' });
    dispatch(navigate('KnowledgePointView', { knowledgeId, sourcePage: 'errorExercises' }));
  }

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
      {questions ? (
        <ErrTestlistView
          errTest={questions}
          goErrtest={(_group, _place, { id }) =>
            dispatch(replace('ErrorExercises', { typeid: 'err', typeIdData: typeId, sectionId, ...ids, selectid: id }))
          }
          isCollect={0}
        />
      ) : (
        <DefContents msg="暂无数据" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  action: { minWidth: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  expand: { fontSize: font(14), color: colors.brand },
});
