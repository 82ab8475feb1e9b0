import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { openLink } from '../../platform/links';
import { Label } from '../Label';
import { colors, font, size } from '../theme';
import { type ButtonLook, CardButton } from './CardButton';
import { CloseIcon } from './CloseIcon';

interface ConsentCardProps {
  /** The text: a `Label` a paragraph, in the style `paragraph`. */
  children: ReactNode;
  agree: string;
  refuse: string;
  onAgree?: () => void;
  onRefuse?: () => void;
  onClose?: () => void;
}

const refuseLook: ButtonLook = { fill: colors.page, color: colors.textFaint };

/** The card that asks for consent to the agreements. */
export const ConsentCard = ({ children, agree, refuse, onAgree, onRefuse, onClose }: ConsentCardProps) => (
  <View style={styles.card}>
    <Label style={styles.title}>温馨提示</Label>
    <ScrollView nestedScrollEnabled style={styles.text}>
      {children}
    </ScrollView>
    <CardButton onPress={onAgree} style={styles.agree} text={agree} />
    <CardButton look={refuseLook} onPress={onRefuse} style={styles.refuse} text={refuse} />
    <CloseIcon color="#CCCCCC" name="tongyong-guanbi" onPress={onClose} size={12} />
  </View>
);

/** An agreement's name within a paragraph; a tap opens its page outside the client. */
export const AgreementLink = ({ name, address }: { name: string; address: string }) => (
  <Label accessibilityRole="link" onPress={() => void openLink(address)} style={styles.link}>
    {name}
  </Label>
);

const styles = StyleSheet.create({
  card: {
    width: size(329),
    borderRadius: 8,
    backgroundColor: colors.card,
    paddingHorizontal: size(16),
    paddingBottom: size(20),
  },
  title: { marginVertical: size(16), fontSize: font(16), color: colors.text, textAlign: 'center' },
  text: { height: size(200), flexGrow: 0 },
  paragraph: { fontSize: font(12), lineHeight: size(24), color: colors.text },
  link: { color: colors.brand },
  agree: { marginTop: size(16) },
  refuse: { marginTop: size(12) },
});

export const { paragraph } = styles;
