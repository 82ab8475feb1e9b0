import { StyleSheet, View } from 'react-native';
import { DefContents, Loading } from '../../../components/defaultPages';
import { ErrTestlistView } from '../../../components/question/review/ErrTestlistView';
import { tellFailure } from '../../../components/question/review/tellFailure';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors } from '../../../components/theme';
import { useLoaded } from '../../../components/useLoaded';
import { replace, useBackButton, useParams } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { entries } from '../../../models/replies';
import { getMyCollectQuestionList } from '../../../services/tikuReading';

/** The collected questions of a chapter, a section or a paper. */
export function CollectDetailNew() {
  const params = useParams<'CollectDetailNew'>();
  const { chapterId, chapterName, paperId, sectionId } = params;
  const subId = useSelector((state) => state.app.currentMajor.subjectId);
  const userId = useSelector((state) => state.app.user.id);
  const { state, data } = useLoaded(
    () => getMyCollectQuestionList({ subId, userId, chapterId, paperId: paperId ?? '', sectionId }),
    [],
    tellFailure('错题详情列表获取失败--msg--'),
  );
  const questions = entries(data);

  const leave = () => dispatch(replace('CollectQuestionTypeView'));
  useBackButton(leave);

  return (
    <View style={styles.page}>
      <StackHeader onBack={leave} title={chapterName} />
      <View style={styles.page}>
        {state === 'loading' ? (
          <Loading msg="正在加载，请稍后！" />
        ) : questions ? (
          <ErrTestlistView
            errTest={questions}
            goErrtest={(_group, _place, { id }) =>
              dispatch(
                replace('ErrorExercises', {
                  typeid: 'collect',
                  chapterId,
                  paperId,
                  sectionId,
                  selectid: id,
                  pageSourceParams: params,
                }),
              )
            }
            isCollect={0}
          />
        ) : (
          <DefContents msg="暂无数据" />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
