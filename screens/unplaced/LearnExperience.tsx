import { Image, StyleSheet, View } from 'react-native';
import { GradientButton } from '../../components/buttons';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';

interface LearnExperienceProps {
  jumpLearnExprience: () => void;
  hideLearnModule: () => void;
}

/** Invites a student to say how the lessons are. */
export const LearnExperience = ({ jumpLearnExprience, hideLearnModule }: LearnExperienceProps) => (
  <View style={styles.bar}>
    <Label style={styles.text}>您已学习一段时间，快去分享学员评价吧！</Label>
    <GradientButton
      btnText="去分享"
      customBtnStyle={styles.button}
      customTextStyle={styles.buttonText}
      onClickBtn={jumpLearnExprience}
    />
    <PressArea accessibilityLabel="关闭" hitSlop={12} onPress={hideLearnModule} style={styles.close}>
      <Image source={require('../../app/assets/images/teacherDetail/cancel.png')} style={styles.cross} />
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    width: size(343),
    height: size(36),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: size(18),
    paddingHorizontal: size(16),
    backgroundColor: colors.card,
  },
  text: { fontSize: font(12), color: colors.textFaint },
  button: { width: size(56), height: size(22) },
  buttonText: { fontSize: font(12), fontWeight: 'bold' },
  close: { position: 'absolute', top: -size(8), right: 0 },
  cross: { width: 17, height: 17 },
});
