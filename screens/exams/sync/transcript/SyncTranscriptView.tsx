import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loading } from '../../../../components/defaultPages';
import { TipsModel } from '../../../../components/dialogs/TipsModel';
import { FailedPage } from '../../../../components/loading/FailedPage';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../../components/loading/WhenLoaded';
import { StackHeader } from '../../../../components/shell/StackHeader';
import { size } from '../../../../components/theme';
import { useSubmission } from '../../../../components/useSubmission';
import { showToast, tellFailure, withReason } from '../../../../core/messages';
import { navigate, returnTo } from '../../../../core/navigation';
import { dispatch, useSelector } from '../../../../core/store';
import { getReportCardWithExam, type TestReportRecord } from '../../../../services/gateway/practice';
import { History } from './History';
import { ResultChart } from './ResultChart';
import { deleteRecord, isDeleted, keyOf, reportParams } from './records';
import { Totals } from './Totals';

const tellNotDeleted = tellFailure('删除失败，');

/** The synchronised and mock tests that a student has taken in his subject. */
export function SyncTranscriptView() {
  const user_id = useSelector((state) => state.app.user.id);
  const subject_id = useSelector((state) => state.app.currentMajor.subjectId);
  const card = useLoaded(() => getReportCardWithExam({ subject_id, user_id }), [subject_id, user_id], {
    onReturn: true,
  });
  const [toDelete, setToDelete] = useState<TestReportRecord>();
  /** What is held may still have them. */
  const [deleted, setDeleted] = useState<readonly string[]>([]);
  const { submit } = useSubmission();

  const forget = (record: TestReportRecord) => setToDelete((now) => (now === record ? undefined : now));
  const remove = (record: TestReportRecord) =>
    submit(() => deleteRecord(record), {
      isDone: isDeleted(record),
      onDone(_, reply) {
        forget(record);
        setDeleted((before) => [...before, keyOf(record)]);
        showToast({ msg: withReason('删除成功-', reply?.msg ?? '') });
        card.reload();
      },
      onFailure(reply, error) {
        if (error !== undefined) forget(record);
        tellNotDeleted(reply, error);
      },
    });

  return (
    <>
      <StackHeader centred onBack={() => dispatch(returnTo('SyncTest'))} title="成绩单" />
      <View style={styles.page}>
        <WhenLoaded
          empty={<FailedPage onRetry={card.reload} />}
          loaded={card}
          loading={<Loading msg="正在加载，请稍后！" />}
        >
          {({ whole_stat, detail_stat_with_exam }) => (
            <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
              {whole_stat && <Totals {...whole_stat} />}
              <ResultChart card={card} />
              <History
                onDelete={setToDelete}
                onOpen={(record) => dispatch(navigate('ExamTestresult', reportParams(record)))}
                records={(detail_stat_with_exam || []).filter((record) => !deleted.includes(keyOf(record)))}
              />
            </ScrollView>
          )}
        </WhenLoaded>
      </View>
      <TipsModel
        confirmText="确定"
        content="是否确定删除本次测试记录！"
        imgIcon="delete"
        isOpened={!!toDelete}
        isShowCancelBtn
        onClose={() => setToDelete(undefined)}
        onConfirm={() => toDelete && void remove(toDelete)}
        title="删除提醒"
      />
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { paddingBottom: size(24), gap: size(10) } });
