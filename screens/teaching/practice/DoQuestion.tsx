import { StyleSheet, View } from 'react-native';
import { DefContents, Loading } from '../../../components/defaultPages';
import { Dialog } from '../../../components/dialogs/Dialog';
import { MyModal } from '../../../components/dialogs/MyModal';
import { Label } from '../../../components/Label';
import { filterInterviewWithWidth } from '../../../components/richText/filters';
import { colors, font, size } from '../../../components/theme';
import { navigate, useParams } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { isGranted } from '../../../models/app/rights';
import { useKeepAwake } from '../../../platform/keepAwake';
import { TwoTabs } from '../lectures/TwoTabs';
import { HandInForm } from './HandInForm';
import { isUnderWay } from './lectureVideo';
import type { SubmissionParams } from './params';
import { useHandIn } from './useHandIn';
import { openMyComments } from './ways';

/** 点评上传: a question, and what the student hands in on it. */
export function DoQuestion() {
  const question = useParams<'DoQuestion'>();
  const { form, isSending, isDone, close } = useHandIn(question);
  const isOpen = isGranted(question.isOpen);

  function goOn() {
    close();
    // The student's lectures lie right over the question bank.
    dispatch(navigate('TiKuIndex'));
    openMyComments(question.type);
  }

  return (
    <>
      {/* What was filled in stays, should the school refuse it. */}
      <View style={[styles.page, isSending && styles.hidden]}>
        <TwoTabs names={['题目详情', '上传文件']}>
          {[
            <Question key="question" question={question} />,
            isOpen && question.count > 0 ? (
              <HandInForm form={form} key="form" />
            ) : (
              <DefContents key="closed" msg={isOpen ? '您已无点评机会可使用!' : '您已超过点评的时间段'} type="live" />
            ),
          ]}
        </TwoTabs>
      </View>
      {isSending && <Loading msg="正在提交，请耐心等待..." />}
      {isUnderWay(form.video) && <Cover />}
      <MyModal
        animationType="fade"
        button={[{ id: 'ok', name: '我知道了', onPress: goOn }]}
        hasModalTitle
        modalMsg={[
          { id: '1', content: '点评上传成功，等待老师给您点评', additional_sty: styles.centred },
          { id: '2', content: '您可在我的点评，查看点评进度', additional_sty: styles.centred },
        ]}
        modalTitle={{ title: '温馨提示' }}
        modalVisible={isDone}
      />
    </>
  );
}

/** Takes every touch and the way back while a video is on its way. */
function Cover() {
  useKeepAwake();
  return <Dialog animation="none" dim={0} />;
}

/** Some requirements bring it along. */
const ownHeading = /^基本要求[:：]\s*/;

const Question = ({ question: { testtitle, testdemand, testmaterial } }: { question: SubmissionParams }) => (
  <>
    <Label style={styles.heading}>{`题目：${testtitle}`}</Label>
    <Label style={styles.heading}>基本要求：</Label>
    <Label style={styles.text}>{testdemand.replace(ownHeading, '')}</Label>
    <Label style={styles.heading}>内容：</Label>
    <View style={styles.material}>{filterInterviewWithWidth(testmaterial, size(325))}</View>
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  hidden: { display: 'none' },
  heading: { fontSize: font(15), fontWeight: 'bold', color: colors.text },
  text: { fontSize: font(14), lineHeight: font(22), color: colors.textSoft },
  material: { padding: size(10), borderRadius: size(8), backgroundColor: colors.field },
  centred: { fontSize: font(14), textAlign: 'center' },
});
