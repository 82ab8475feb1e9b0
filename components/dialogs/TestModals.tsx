import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../Label';
import { colors, font, size } from '../theme';
import { type ButtonLook, CardButton, looks } from './CardButton';
import { Dialog } from './Dialog';

interface TestModalProps {
  modalVisible?: boolean;
  /** Also Android's back button; without it neither does anything. */
  testModalClose?: () => void;
  testModalConfirm?: () => void;
}

interface CardProps {
  modalVisible: boolean;
  onBack?: () => void;
  title: string;
  text: string;
  /** From left to right. */
  buttons: { text: string; look: ButtonLook; onPress?: () => void; disabled?: boolean }[];
}

const TestCard = ({ modalVisible, onBack, title, text, buttons }: CardProps) => (
  <Dialog animation="none" onBack={onBack} visible={modalVisible}>
    <View style={styles.card}>
      <Image resizeMode="stretch" source={require('../../app/assets/images/endOfTest.png')} style={styles.header} />
      <Label style={styles.title}>{title}</Label>
      <Label style={styles.text}>{text}</Label>
      <View style={styles.buttons}>
        {buttons.map((button) => (
          <CardButton fontSize={14} height={30} key={button.text} style={styles.button} {...button} />
        ))}
      </View>
    </View>
  </Dialog>
);

/** Asks before a test is handed in. */
export const EndOfTestModal = ({
  modalVisible = false,
  isSubmit,
  testModalClose,
  testModalConfirm,
}: TestModalProps & { isSubmit?: boolean }) => (
  <TestCard
    buttons={[
      isSubmit
        ? { text: '正在交卷', look: looks.grey, disabled: true }
        : { text: '立即交卷', look: looks.red, onPress: testModalConfirm },
      testModalClose
        ? { text: '再检查一下', look: looks.green, onPress: testModalClose }
        : { text: '再检查一下', look: looks.grey, disabled: true },
    ]}
    modalVisible={modalVisible}
    onBack={testModalClose}
    text="是否结束本次测试练习？"
    title="交卷提醒"
  />
);

/** Says that the chosen filter leaves only a few questions. */
export const LessTestModal = ({
  modalVisible = false,
  testCount,
  testModalClose,
  testModalConfirm,
}: TestModalProps & { testCount?: number | string }) => (
  <TestCard
    buttons={[
      { text: '重新设置', look: looks.green, onPress: testModalClose },
      { text: '继续做题', look: looks.red, onPress: testModalConfirm },
    ]}
    modalVisible={modalVisible}
    onBack={testModalClose}
    text={`符合筛选条件的题目数量仅为${testCount}道！`}
    title="温馨提醒"
  />
);

const styles = StyleSheet.create({
  card: { width: size(296), borderRadius: 8, backgroundColor: colors.card, overflow: 'hidden', alignItems: 'center' },
  header: { width: size(296), height: size(86) },
  title: { marginTop: size(24), fontSize: font(17), fontWeight: '600', color: colors.text },
  text: { marginTop: size(10), marginHorizontal: size(17), fontSize: font(15), color: '#ACACAC', textAlign: 'center' },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: size(17),
    marginBottom: size(15),
    marginHorizontal: size(17),
  },
  button: { width: size(120) },
});
