import { StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { Block } from './Block';
import type { ContactCard } from './blocks';
import { contactFor } from './contactFor';

/** Someone who looks after the student. */
export const ContactView = ({ card: { title, text, contact } }: { card: ContactCard }) => (
  <Block style={styles.card}>
    <View style={styles.texts}>
      <Label style={styles.title}>{title}</Label>
      <Label style={styles.text}>{text}</Label>
    </View>
    <GradientButton
      btnColors={[colors.underWay, '#FFB57F']}
      btnText="立即添加"
      customBtnStyle={styles.button}
      customTextStyle={styles.buttonText}
      onClickBtn={() => contactFor(contact, '学习辅导员')}
    />
  </Block>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: size(10) },
  texts: { flex: 1, gap: size(6) },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  text: { fontSize: font(12), color: colors.textFaint },
  button: { width: size(84), height: size(30) },
  buttonText: { fontSize: font(13) },
});
