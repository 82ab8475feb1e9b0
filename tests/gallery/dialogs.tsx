import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { GlobalModal } from '../../components/adverts/GlobalModal';
import { clickAdvData } from '../../components/adverts/jump';
import { SavingPictures } from '../../components/adverts/SavingPictures';
import { AnswerMajorModal } from '../../components/dialogs/AnswerMajorModal';
import { OperationModal, SmipleModal } from '../../components/dialogs/ChoiceModals';
import { ConsentDialog } from '../../components/dialogs/ConsentDialog';
import { HomeworkModel } from '../../components/dialogs/HomeworkModel';
import { MyModal } from '../../components/dialogs/MyModal';
import { PowerTipsModel, PowerTipsModelNew } from '../../components/dialogs/PermissionTips';
import { EndOfTestModal, LessTestModal } from '../../components/dialogs/TestModals';
import { TipsModel } from '../../components/dialogs/TipsModel';
import { GuidePage } from '../../components/guides/GuidePage';
import { useShare } from '../../components/share/useShare';
import { UpgradePopup } from '../../components/shell/UpgradePopup';
import { ModalDropdown } from '../../components/tabHeader/ModalDropdown';
import { Webview } from '../../components/Webview';
import { modelHide, modelShow, popupShow, showToast } from '../../core/messages';
import { appConfig, picture } from '../../core/settings';
import { dispatch, getState } from '../../core/store';
import { AccountSelection } from '../../screens/unplaced/AccountSelection';
import { AuthModal } from '../../screens/unplaced/AuthModal';
import { LoadingModal } from '../../screens/unplaced/LoadingModal';
import { ModalWithAnimate } from '../../screens/unplaced/ModalWithAnimate';
import { PerfectInfoModal } from '../../screens/unplaced/PerfectInfoModal';
import { UnLoginModal } from '../../screens/unplaced/UnLoginModal';
import type { GalleryPages } from './Root';

const say = (msg: string) => () => showToast({ msg });

/** A page of buttons, each of which opens one dialog. */
function Openers({ dialogs }: { dialogs: Record<string, (close: () => void) => ReactNode> }) {
  const [open, setOpen] = useState<string>();
  return (
    <ScrollView>
      {Object.keys(dialogs).map((name) => (
        <Opener key={name} name={name} onPress={() => setOpen(name)} />
      ))}
      {open && dialogs[open]?.(() => setOpen(undefined))}
    </ScrollView>
  );
}

const Opener = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.row}>
    <Text>{name}</Text>
  </Pressable>
);

const buttons = (close: () => void) => [
  { id: '1', name: '取消', onPress: close },
  { id: '2', name: '确定', onPress: close },
];
const message = [{ id: '1', content: '确定要退出本次练习吗？', additional_sty: { textAlign: 'center' as const } }];
const stages = [
  { index: 3, name: '小学' },
  { index: 5, name: '初中', active: true },
  { index: 8, name: '高中' },
];
const terms = [
  { id: 1, keyword: '随时退', content: '开课前可以全额退款，开课后按照已学课时计算。' },
  { id: 2, keyword: '纸质教材', content: '教材在付款后三天内寄出。' },
];

const Dialogs = () => (
  <Openers
    dialogs={{
      消息: (close) => (
        <MyModal button={buttons(close)} hasModalTitle modalMsg={message} onDelModal={close} onRequestClose={close} />
      ),
      选择学段: (close) => <SmipleModal msgs={stages} onDelModal={close} onItem={(index) => say(`${index}`)()} />,
      操作: (close) => (
        <OperationModal
          msgs={terms.map(({ id, keyword }) => ({ id, name: keyword }))}
          onDelModal={close}
          title={{ name: '服务' }}
        />
      ),
      加载: (close) => <LoadingModal modalVisible onRequestClose={close} />,
      条款: (close) => <ModalWithAnimate html={{ name: '服务说明', item: terms }} modalVisible onDelModal={close} />,
      图片: (close) => <AuthModal modalMsg="tiku/exclamationPoint" onDelModal={close} />,
      交卷: (close) => <EndOfTestModal modalVisible testModalClose={close} />,
      交卷中: (close) => <EndOfTestModal isSubmit modalVisible testModalClose={close} />,
      题目不足: (close) => <LessTestModal modalVisible testCount={3} testModalClose={close} />,
      完善信息: (close) => <PerfectInfoModal infoModalClose={close} infoModalConfirm={say('完善')} modalVisible />,
      未登录: (close) => <UnLoginModal closeLoginModal={close} />,
      未登录商城: (close) => <UnLoginModal closeLoginModal={close} isNeedGoMall />,
      作业: (close) => (
        <HomeworkModel
          ModelText="课程结束后，开放本节课后作业练习！"
          btnPressFun={() => close}
          btnText="我知道了"
          onModalClose={close}
        />
      ),
      权限: (close) => (
        <PowerTipsModelNew
          clickAccept={close}
          closeRefuse={close}
          value="需要相册权限，用于使用相册图片，便于上传答疑内容！"
        />
      ),
      权限气泡: () => <PowerTipsModel value="需要存储权限，用于保存课程讲义。" />,
      隐私: (close) => <ConsentDialog onAgree={close} onRefuse={close} visible />,
      提示: (close) => <TipsModel isOpened onClose={close} />,
      提示两个按钮: (close) => (
        <TipsModel
          content="您还没有购买该课程，购买后即可查看全部内容，是否前往商城？"
          imgIcon="test"
          isOpened
          isShowBorderCancelBtn
          onClose={close}
          title=""
        />
      ),
      提示次要确认: (close) => <TipsModel imgIcon="delete" isModalStyle isOpened isShowCancelBtn onClose={close} />,
    }}
  />
);

const popup = (forceUpdate: boolean) => () =>
  popupShow(
    <UpgradePopup
      forceUpdate={forceUpdate}
      onRefuse={modelHide}
      onUpgrade={modelHide}
      updateDes={'1、新增每日一练\n2、修复已知问题'}
    />,
  );
const save = (inxImg: string) => () =>
  dispatch({ type: 'app/updateState', payload: { isSavingPictures: { isState: true, inxImg } } });
const sample = picture('/rn/app/tiku/exclamationPoint.png');

function Root() {
  const share = useShare({
    page: () => ({ title: '一起学习', description: '每日一练', thumbnail: sample, url: 'https://example.com/' }),
  });
  const [tips, setTips] = useState(false);
  return (
    <ScrollView>
      <Opener name="modelShow" onPress={() => modelShow({ onConfirm: say('确认了'), isShowCancelBtn: true })} />
      <Opener name="对话框之上" onPress={() => setTips(true)} />
      <Opener name="升级" onPress={popup(false)} />
      <Opener name="强制升级" onPress={popup(true)} />
      <Opener name="保存图片" onPress={save(`${sample},${sample}`)} />
      <Opener name="保存无图片" onPress={save('')} />
      <Opener name="分享" onPress={share.open} />
      {share.panel}
      <TipsModel isOpened={tips} onClose={() => setTips(false)} onConfirm={() => modelShow({ title: '在上面' })} />
      <SavingPictures />
    </ScrollView>
  );
}

const collegeNames =
  '会计学院 教师学院 建工学院 医药学院 金融学院 法律学院 学历学院 健康学院 消防学院 人力学院 外语学院 艺术学院';
const colleges = collegeNames.split(' ').map((college_name, place) => ({
  id: place + 1,
  college_name,
  majors: ['初级会计', '中级会计', '注册会计师', '税务师', '经济师'].map((major_name, index) => ({
    id: place * 10 + index,
    major_name,
  })),
}));
const subjects = ['初级会计实务', '经济法基础', '财务管理', '审计', '税法', '公司战略'].map((subject_name, id) => ({
  id,
  subject_name,
  testlib_permission: [],
}));

function TabHeader() {
  const [open, setOpen] = useState(false);
  return (
    <ScrollView>
      <ModalDropdown
        IconColor="#333333"
        consultation={(item, source) => clickAdvData({ ...item, title: `${source}` })}
        originalPage="首页"
        rightServiceInfo={{ type: 2 }}
      />
      <ModalDropdown countDown={{ content: '距离考试', days_left: 128 }} originalPage="题库" />
      <ModalDropdown countDown={{ content: '距离全国会计专业技术资格考试还有', days_left: 128 }} originalPage="题库" />
      <ModalDropdown countDown={{ content: '', days_left: null }} originalPage="题库" />
      <Opener
        name="专业和未读"
        onPress={() => {
          const { currentMajor } = getState().app;
          const named = { ...currentMajor, majorId: 2, majorName: '初级会计职称考试培训' };
          dispatch({
            type: 'app/updateState',
            payload: { unReadNum: { allUnreadMsgCt: '100' }, currentMajor: named },
          });
        }}
      />
      <Opener name="选择专业" onPress={() => setOpen(true)} />
      <AnswerMajorModal
        AllMajorInfo={colleges}
        closeMajorModal={() => setOpen(false)}
        collegeIndex={9}
        getSubjectCallBack={(...choice) => showToast({ msg: choice.join() })}
        isMajorModal={open}
        majorId={92}
      />
      <AccountSelection
        onSubject={(subject) => showToast({ msg: subject?.subject_name ?? '全部' })}
        subjectInfo={subjects}
      />
    </ScrollView>
  );
}

const WebPage = () => (
  <Webview handleMessage={({ nativeEvent }) => showToast({ msg: nativeEvent.data })} path={appConfig.userPrivacy} />
);

function Advert() {
  const [shown, setShown] = useState(false);
  return (
    <View style={styles.page}>
      <Opener
        name="公告"
        onPress={async () => {
          await dispatch({ type: 'app/visitorLogin' });
          const { currentMajor } = getState().app;
          dispatch({ type: 'app/updateState', payload: { currentMajor: { ...currentMajor, majorId: 9 } } });
          setShown(true);
        }}
      />
      {shown && <GlobalModal goPop={({ title }) => showToast({ msg: title })} pageName="XueIndex" />}
    </View>
  );
}

const Guides = () => (
  <Openers
    dialogs={{
      首页引导: (close) => <GuidePage closeGuide={close} isFromUser />,
      商城页引导: (close) => <GuidePage closeGuide={close} isFromUser pageId={4} />,
      错题引导: () => <GuidePage pageId={6} />,
    }}
  />
);

export const pages: GalleryPages = { Dialogs, RootDialogs: Root, Guides, TabHeader, WebPage, Advert };

const styles = StyleSheet.create({ page: { flex: 1 }, row: { padding: 8 } });
