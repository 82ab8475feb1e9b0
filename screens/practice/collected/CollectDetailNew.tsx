import { StyleSheet, View } from 'react-native';
import { DefContents, Loading } from '../../../components/defaultPages';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors } from '../../../components/theme';
import { tellFailure } from '../../../core/messages';
import { replace, useBackButton, useParams } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { askForQuestions } from '../../../models/answerQueue';
import { getMyCollectQuestionList } from '../../../services/collected';
import type { Id } from '../../../services/records';
import { ErrTestlistView } from '../review/ErrTestlistView';

/** The collected questions of a chapter, a section or a paper. */
export function CollectDetailNew() {
  const params = useParams<'CollectDetailNew'>();
  const { chapterId, chapterName, paperId, sectionId } = params;
  const subId = useSelector((state) => state.app.currentMajor.subjectId);
  const userId = useSelector((state) => state.app.user.id);
  const questions = useLoaded(
    () =>
      askForQuestions(
        () => getMyCollectQuestionList({ subId, userId, chapterId, paperId: paperId ?? '', sectionId }),
        'review',
      ),
    [],
    { onReturn: 'behindAnswers', onFailure: tellFailure('错题详情列表获取失败--msg--') },
  );

  const leave = () => dispatch(replace('CollectQuestionTypeView'));
  useBackButton(leave);

  const practise = (_group: number, _place: number, { id }: { id: Id }) =>
    dispatch(
      replace('ErrorExercises', {
        typeid: 'collect',
        chapterId,
        paperId,
        sectionId,
        selectid: id,
        pageSourceParams: params,
      }),
    );

  return (
    <View style={styles.page}>
      <StackHeader onBack={leave} title={chapterName} />
      <View style={styles.page}>
        <WhenLoaded
          empty={<DefContents msg="暂无数据" />}
          loaded={questions}
          loading={<Loading msg="正在加载，请稍后！" />}
        >
          {(groups) => <ErrTestlistView errTest={groups} goErrtest={practise} isCollect={0} />}
        </WhenLoaded>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
