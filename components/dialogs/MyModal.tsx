import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import { Dialog, type DialogProps } from './Dialog';
import { CardTitle, MessageCard } from './MessageCard';

export interface MyModalProps {
  modalVisible?: boolean;
  hasModalTitle?: boolean;
  modalTitle?: { title: string; additional_sty?: StyleProp<TextStyle> };
  modalMsg?: { id: string; content: string; additional_sty?: StyleProp<TextStyle> }[];
  /** The last one is the green one, unless its style says otherwise. */
  button?: { id: string; name: string; onPress?: () => void; additional_sty?: StyleProp<TextStyle> }[];
  /** A tap outside. */
  onDelModal?: DialogProps['onOutside'];
  /** Android's back button. */
  onRequestClose?: () => void;
  animationType?: DialogProps['animation'];
}

const sampleMessage = [{ id: '1', content: 'modal 内容展示' }];
const sampleButton = [{ id: '1', name: '我知道了', onPress: () => console.log('我知道了') }];

/** A message with buttons side by side. */
export function MyModal({
  modalVisible,
  hasModalTitle = false,
  modalTitle = { title: '示例标题' },
  modalMsg = sampleMessage,
  button = sampleButton,
  onDelModal,
  onRequestClose,
  animationType = 'slide',
}: MyModalProps) {
  return (
    <Dialog animation={animationType} dim={0.7} onBack={onRequestClose} onOutside={onDelModal} visible={modalVisible}>
      <MessageCard>
        {hasModalTitle && <CardTitle style={[styles.title, modalTitle.additional_sty]} text={modalTitle.title} />}
        <View style={styles.messages}>
          {modalMsg.map(({ id, content, additional_sty }) => (
            <Label key={id} style={[styles.message, additional_sty]}>
              {content}
            </Label>
          ))}
        </View>
        <View style={styles.buttons}>
          {button.map(({ id, name, onPress, additional_sty }, place) => {
            const last = place === button.length - 1;
            return (
              <PressArea key={id} onPress={onPress} style={[styles.button, !last && styles.separator]}>
                <Label style={[styles.name, { color: last ? colors.brand : colors.text }, additional_sty]}>
                  {name}
                </Label>
              </PressArea>
            );
          })}
        </View>
      </MessageCard>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: size(20) },
  messages: { width: size(240), alignSelf: 'center', marginTop: size(15) },
  message: { fontSize: font(16), lineHeight: size(25), color: colors.text },
  buttons: {
    flexDirection: 'row',
    height: Math.max(40, size(44)),
    marginTop: size(18),
    borderTopWidth: 0.5,
    borderTopColor: colors.line,
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  separator: { borderRightWidth: 0.5, borderRightColor: '#F2F2F2' },
  name: { fontSize: font(16) },
});
