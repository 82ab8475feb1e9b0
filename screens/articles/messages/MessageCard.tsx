import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { UnreadDot } from '../../../components/UnreadDot';
import type { Message } from '../../../services/messages';
import { answered, invoice } from './openMessage';

/** A message in a list, with the button that leads on. */
export const MessageCard = ({ message, onOpen }: { message: Message; onOpen: () => void }) => (
  <View style={styles.card}>
    <UnreadDot isRead={message.is_read} />
    <View style={styles.head}>
      <Label style={styles.title}>{message.title}</Label>
      <Label style={styles.time}>{message.start_time}</Label>
    </View>
    <Label style={styles.content}>{message.title === answered ? '点击下方按钮可查看详情' : message.content}</Label>
    <PressArea onPress={onOpen} style={styles.button}>
      <Label style={styles.buttonText}>{message.title === invoice ? '去开发票' : '查看详情'}</Label>
      <IconFont color={colors.textFaint} name="san-jinru" size={12} />
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: size(16), paddingTop: size(16), borderRadius: size(8), backgroundColor: colors.card },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: size(12) },
  title: { flex: 1, fontSize: font(15), lineHeight: font(21), fontWeight: 'bold', color: colors.text },
  time: { fontSize: font(12), lineHeight: font(21), color: colors.textFaint },
  content: { marginTop: size(8), fontSize: font(13), lineHeight: font(20), color: colors.textSoft },
  button: {
    height: Math.max(40, size(44)),
    marginTop: size(12),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.divider,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  buttonText: { fontSize: font(13), color: colors.text },
});
