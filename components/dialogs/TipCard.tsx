import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Label } from '../Label';
import { colors, font, size } from '../theme';
import { type ButtonLook, CardButton } from './CardButton';
import { CloseIcon } from './CloseIcon';

export interface TipButton {
  id: 'cancel' | 'borderCancel' | 'confirm';
  text: string;
  look?: ButtonLook;
  isSending?: boolean;
  onPress?: () => void;
}

interface TipCardProps {
  picture: ImageSourcePropType;
  pictureHeight?: number;
  minHeight?: number;
  closeSize?: number;
  title?: string;
  content?: string;
  /** Side by side, sharing the row. */
  buttons: TipButton[];
  /** Without it there is no cross. */
  onClose?: () => void;
}

/** The card of every tip: a picture with its close icon, a title, a text and a row of buttons. */
export function TipCard({
  picture,
  pictureHeight = 125,
  minHeight = 291,
  closeSize = 22,
  title,
  content,
  buttons,
  onClose,
}: TipCardProps) {
  return (
    <View accessibilityViewIsModal style={[styles.card, { minHeight: size(minHeight) }]}>
      <Image resizeMode="stretch" source={picture} style={[styles.picture, { height: size(pictureHeight) }]} />
      {onClose && <CloseIcon disc onPress={onClose} size={closeSize} />}
      {!!title && <Label style={styles.title}>{title}</Label>}
      <Label style={styles.content}>{content}</Label>
      <View style={styles.buttons}>
        {buttons.map(({ id, ...button }) => (
          <CardButton key={id} style={styles.button} {...button} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: size(329),
    borderRadius: size(8),
    backgroundColor: colors.card,
    overflow: 'hidden',
  },
  // The colour stands in for a picture that does not load.
  picture: { width: '100%', backgroundColor: colors.brandSoft },
  title: {
    marginTop: size(16),
    fontSize: font(16),
    fontWeight: 'bold',
    color: colors.text,
    textAlign: 'center',
  },
  content: {
    flexGrow: 1,
    marginTop: size(12),
    marginHorizontal: size(24),
    fontSize: font(15),
    lineHeight: size(25),
    color: colors.text,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', gap: size(17), margin: size(24), marginTop: size(20) },
  button: { flex: 1 },
});
