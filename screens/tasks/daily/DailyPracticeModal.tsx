import { Image, StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { CloseIcon } from '../../../components/dialogs/CloseIcon';
import { Dialog } from '../../../components/dialogs/Dialog';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { picture } from '../../../core/settings';

interface DailyPracticeModalProps {
  isShowModal: boolean;
  closeDailyPracticeModal: () => void;
  clickDailyPracticeModal: () => void;
}

/** For a day without questions, which the user may sign in on all the same. */
export const DailyPracticeModal = ({
  isShowModal,
  closeDailyPracticeModal,
  clickDailyPracticeModal,
}: DailyPracticeModalProps) => (
  <Dialog dim={0.8} onBack={closeDailyPracticeModal} visible={isShowModal}>
    <View accessibilityViewIsModal style={styles.card}>
      <CloseIcon name="chahao" onPress={closeDailyPracticeModal} size={18} />
      <Image source={{ uri: picture('/rn/app/dailyPractice/modal_icon.png') }} style={styles.picture} />
      <Label style={styles.title}>今日暂无试题</Label>
      <Label style={styles.text}>要努力，但是不要急。繁花锦簇，硕果累累都需要过程。今天放松下，来日再战！！！</Label>
      <GradientButton customBtnStyle={styles.button} onClickBtn={clickDailyPracticeModal} />
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  card: {
    width: size(329),
    paddingTop: size(44),
    paddingBottom: size(24),
    borderRadius: size(8),
    backgroundColor: colors.card,
    alignItems: 'center',
  },
  picture: { width: size(209), height: size(118) },
  title: { marginTop: size(12), fontSize: font(14), color: colors.textFaint },
  text: {
    marginVertical: size(16),
    marginHorizontal: size(24),
    fontSize: font(15),
    lineHeight: size(25),
    color: colors.text,
  },
  button: { height: size(40) },
});
