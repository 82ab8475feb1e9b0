import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loading } from '../../../../components/defaultPages';
import { TipsModel } from '../../../../components/dialogs/TipsModel';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../../components/loading/WhenLoaded';
import { StackHeader } from '../../../../components/shell/StackHeader';
import { size } from '../../../../components/theme';
import { useSubmission } from '../../../../components/useSubmission';
import { useWaitingSign } from '../../../../components/useWaitingSign';
import { showToast, tellFailure, withReason } from '../../../../core/messages';
import { navigate, returnTo } from '../../../../core/navigation';
import { dispatch, useSelector } from '../../../../core/store';
import { getReportCardWithExam, type ReportCard, type TestReportRecord } from '../../../../services/chapterTests';
import { History } from './History';
import { ResultChart } from './ResultChart';
import { deleteRecord, isDeleted, keyOf, reportParams } from './records';
import { Totals } from './Totals';

const emptyCard: ReportCard = { right_rate: [], exam_score: [], detail_stat_with_exam: [] };

const tellNotDeleted = tellFailure('删除失败，');

/** The synchronised and mock tests that a student has taken in his subject. */
export function SyncTranscriptView() {
  const user_id = useSelector((state) => state.app.user.id);
  const subject_id = useSelector((state) => state.app.currentMajor.subjectId);
  const loaded = useLoaded(() => getReportCardWithExam({ subject_id, user_id }), [subject_id, user_id], {
    onReturn: 'behindAnswers',
  });
  const [toDelete, setToDelete] = useState<TestReportRecord>();
  /** What is held may still have them. */
  const [deleted, setDeleted] = useState<readonly string[]>([]);
  const { isSending, submit } = useSubmission();
  useWaitingSign(isSending);

  const forget = (record: TestReportRecord) => setToDelete((now) => (now === record ? undefined : now));
  const remove = (record: TestReportRecord) =>
    submit(() => deleteRecord(record), {
      isDone: isDeleted(record),
      onDone(_, reply) {
        forget(record);
        setDeleted((before) => [...before, keyOf(record)]);
        showToast({ msg: withReason('删除成功-', reply?.msg ?? '') });
        loaded.reload();
      },
      onFailure(reply, error) {
        if (error !== undefined) forget(record);
        tellNotDeleted(reply, error);
      },
    });

  const draw = (card: ReportCard) => (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      {card.whole_stat && <Totals {...card.whole_stat} />}
      <ResultChart card={card} loaded={loaded} />
      <History
        onDelete={setToDelete}
        onOpen={(record) => dispatch(navigate('ExamTestresult', reportParams(record)))}
        records={card.detail_stat_with_exam.filter((record) => !deleted.includes(keyOf(record)))}
      />
    </ScrollView>
  );

  return (
    <>
      <StackHeader centred onBack={() => dispatch(returnTo('SyncTest'))} title="成绩单" />
      <View style={styles.page}>
        <WhenLoaded empty={draw(emptyCard)} loaded={loaded} loading={<Loading msg="正在加载，请稍后！" />}>
          {draw}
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
