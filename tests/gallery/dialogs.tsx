import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { TipsModel } from '../../components/dialogs/TipsModel';
import { modelShow, showToast } from '../../core/messages';
import type { GalleryPages } from './Root';

/** A page of buttons, each of which opens one dialog. */
function Openers({ dialogs }: { dialogs: Record<string, (close: () => void) => ReactNode> }) {
  const [open, setOpen] = useState<string>();
  return (
    <ScrollView>
      {Object.keys(dialogs).map((name) => (
        <Pressable accessibilityRole="button" key={name} onPress={() => setOpen(name)} style={styles.row}>
          <Text>{name}</Text>
        </Pressable>
      ))}
      {open && dialogs[open]?.(() => setOpen(undefined))}
    </ScrollView>
  );
}

const toast = (msg: string) => () => showToast({ msg });

const Tips = () => (
  <Openers
    dialogs={{
      默认: (close) => <TipsModel isOpened onClose={close} />,
      两个按钮: (close) => (
        <TipsModel
          content="您还没有购买该课程，购买后即可查看全部内容。"
          imgIcon="test"
          isOpened
          isShowBorderCancelBtn
          onCancel={toast('取消')}
          onClose={close}
          title=""
        />
      ),
      次要确认: (close) => <TipsModel imgIcon="delete" isModalStyle isOpened isShowCancelBtn onClose={close} />,
      overlay: () => {
        return null;
      },
    }}
  />
);

export const pages: GalleryPages = {
  Tips,
  Overlay: () => {
    return (
      <Pressable onPress={() => modelShow({ onConfirm: toast('确认'), isShowCancelBtn: true })} style={styles.row}>
        <Text>modelShow</Text>
      </Pressable>
    );
  },
};

const styles = StyleSheet.create({ row: { padding: 12 } });
