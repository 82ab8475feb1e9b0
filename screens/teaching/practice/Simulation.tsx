import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { MyModal } from '../../../components/dialogs/MyModal';
import { Label } from '../../../components/Label';
import { FailedPage } from '../../../components/loading/FailedPage';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { OnPicture } from '../../../components/OnPicture';
import { PressArea } from '../../../components/PressArea';
import { font, size } from '../../../components/theme';
import { useSubmission } from '../../../components/useSubmission';
import { showToast, tellReason } from '../../../core/messages';
import { push, useParams } from '../../../core/navigation';
import { pageTitle } from '../../../core/pages';
import { mapData, succeeded } from '../../../core/requests';
import { dispatch, getState, useSelector } from '../../../core/store';
import { isGranted } from '../../../models/app/rights';
import { getExamCount, getRandomExam, type Opening } from '../../../services/teaching';
import { chances } from './allowance';
import { NoticeBar } from './NoticeBar';

/** 实战模拟: a question is drawn for the student, as in the exam. */
export function Simulation() {
  const { subjectid } = useParams<'Simulation'>();
  const userid = useSelector((state) => state.comment.user?.id) ?? '';
  const asked = { subject_id: subjectid, user_id: userid };
  const allowance = useLoaded(
    async () => mapData(await getExamCount(asked), (data) => ({ ...data, ...chances(data) })),
    [subjectid, userid],
    { onReturn: true },
  );
  const { isSending, submit } = useSubmission();
  const [isUsedUp, setUsedUp] = useState(false);

  function start(count: number, is_open: Opening['is_open']) {
    if (count <= 0) return setUsedUp(true);
    if (!isGranted(is_open)) return showToast({ msg: '您好,已超过点评的时间段' });
    void submit(() => getRandomExam(asked), {
      isDone: (reply) => succeeded(reply) && Number(reply.data?.code) === 1 && !!reply.data?.task,
      leadOn: (data) =>
        data?.task &&
        dispatch(
          push('DoQuestion', {
            type: '0',
            id: data.task.id,
            count,
            isOpen: is_open,
            questionid: data.task.task_id,
            teacherid: '',
            userid,
            student: getState().app.user.id,
            testdemand: data.task.test_demand,
            testtitle: data.task.test_title,
            testmaterial: data.task.test_material,
            sensorsdataparams: pageTitle('点评上传'),
          }),
        ),
      onFailure: (reply, error) =>
        succeeded(reply) && reply.data?.msg ? showToast({ msg: reply.data.msg }) : tellReason(reply, error),
    });
  }

  return (
    <WhenLoaded empty={<FailedPage onRetry={allowance.reload} />} loaded={allowance}>
      {({ used, total, left, is_open, open_message }) => (
        <>
          <NoticeBar text={open_message} />
          <ScrollView contentContainerStyle={styles.content}>
            <OnPicture
              source={require('../../../app/assets/images/orderPractice/practicalTest.png')}
              style={styles.picture}
            >
              <Label style={styles.text}>{`您共有${total}次实战模拟机会，目前已经练习次数为${used}。`}</Label>
              <PressArea accessibilityLabel="开始" onPress={() => start(left, is_open)}>
                <OnPicture
                  source={require('../../../app/assets/images/orderPractice/practicalTestButton.png')}
                  style={[styles.button, isSending && styles.busy]}
                >
                  <Label style={styles.start}>开始</Label>
                </OnPicture>
              </PressArea>
            </OnPicture>
          </ScrollView>
          <MyModal
            animationType="fade"
            button={[{ id: 'ok', name: '我知道了', onPress: () => setUsedUp(false) }]}
            hasModalTitle
            modalMsg={[{ id: '1', content: '您的点评次数已用完，可联系购课老师免费增加实战点评机会' }]}
            modalTitle={{ title: '温馨提示' }}
            modalVisible={isUsedUp}
            onRequestClose={() => setUsedUp(false)}
          />
        </>
      )}
    </WhenLoaded>
  );
}

const styles = StyleSheet.create({
  content: { padding: size(15) },
  picture: { width: size(345), height: size(420), alignItems: 'center', justifyContent: 'flex-end', gap: size(20) },
  text: { width: size(270), fontSize: font(15), lineHeight: font(24), fontWeight: 'bold', color: '#FFFFFF' },
  button: { width: size(160), height: size(46), marginBottom: size(28), alignItems: 'center', paddingTop: size(10) },
  busy: { opacity: 0.5 },
  start: { fontSize: font(17), fontWeight: 'bold', color: '#FFFFFF' },
});
