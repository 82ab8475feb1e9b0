import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseIcon } from '../../components/dialogs/CloseIcon';
import type { DialogProps } from '../../components/dialogs/Dialog';
import { Sheet } from '../../components/dialogs/Sheet';
import { IconFont } from '../../components/IconFont';
import { Label } from '../../components/Label';
import { colors, font, size } from '../../components/theme';

interface ModalWithAnimateProps {
  modalVisible?: boolean;
  html: { name: string; item: { id: string | number; keyword: string; content: string }[] };
  onDelModal?: () => void;
  onRequestClose?: () => void;
  animationType?: DialogProps['animation'];
}

/** A sheet along the bottom with a list of terms and what they mean. */
export const ModalWithAnimate = ({
  modalVisible = false,
  html,
  onDelModal,
  onRequestClose,
  animationType,
}: ModalWithAnimateProps) => (
  <Sheet animation={animationType} dim={0} onBack={onRequestClose} style={styles.sheet} visible={modalVisible}>
    <View style={styles.head}>
      <Label style={styles.name}>{html.name}</Label>
      <CloseIcon color="#797979" name="tongyong-guanbi" onPress={onDelModal} size={14} />
    </View>
    <ScrollView style={styles.list}>
      {html.item.map(({ id, keyword, content }) => (
        <View key={id} style={styles.item}>
          <Label style={styles.keyword}>
            <IconFont color={colors.brand} name="fuwuneirong" size={20} />
            {`\u3000 ${keyword}`}
          </Label>
          <Label style={styles.content}>{content}</Label>
        </View>
      ))}
    </ScrollView>
  </Sheet>
);

const styles = StyleSheet.create({
  sheet: { height: size(400), maxHeight: '100%' },
  head: { height: size(45), backgroundColor: '#F2F2F2', alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: font(16), color: '#000000' },
  list: { margin: 10 },
  item: { paddingVertical: 10, borderBottomWidth: 1, borderBottomColor: '#F2F2F2' },
  keyword: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  content: { marginTop: 6, fontSize: font(14), color: '#6B6B6B' },
});
