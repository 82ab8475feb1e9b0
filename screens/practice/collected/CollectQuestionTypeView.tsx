import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '../../../components/defaultPages';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors } from '../../../components/theme';
import { tellLost } from '../../../core/messages';
import { navigate, replace, useBackButton } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { getMyCollectList } from '../../../services/collected';
import type { ReviewGroup } from '../../../services/mistakes';
import { GroupCards } from '../GroupCards';
import { FoldLines } from '../review/FoldCard';
import { groupsOf, listParams, tapOf } from './collection';

/** The collected questions by chapter and paper. */
export function CollectQuestionTypeView() {
  const subId = useSelector((state) => state.app.currentMajor.subjectId);
  const userId = useSelector((state) => state.app.user.id);
  const [open, setOpen] = useState<number | null>(0);
  const collected = useLoaded(() => getMyCollectList({ subId, userId }), [], {
    onReturn: 'behindAnswers',
    onFailure: tellLost('数据获取失败---'),
  });

  const leave = () => dispatch(navigate('TiKuIndex'));
  useBackButton(leave);

  const show = (group: ReviewGroup, part?: Parameters<typeof listParams>[1]) =>
    dispatch(replace('CollectDetailNew', listParams(group, part)));

  function press(group: ReviewGroup, index: number) {
    const tap = tapOf(group);
    if (tap === 'show') show(group);
    if (tap === 'fold') setOpen(index === open ? null : index);
  }

  const draw = (lists: Parameters<typeof groupsOf>[0]) => (
    <GroupCards
      folds={({ paper_list }) => !!paper_list}
      groups={groupsOf(lists)}
      inside={(group) => <FoldLines group={group} onOpen={(part) => show(group, part)} />}
      onPress={press}
      open={open}
    />
  );

  return (
    <View style={styles.page}>
      <StackHeader onBack={leave} title="我的收藏" />
      <View style={styles.page}>
        <WhenLoaded
          empty={draw({ commen: [], paper: [] })}
          loaded={collected}
          loading={<Loading msg="正在加载，请稍后！" />}
        >
          {draw}
        </WhenLoaded>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
