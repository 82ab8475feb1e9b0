import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { MyModal } from '../../../components/dialogs/MyModal';
import { Label } from '../../../components/Label';
import { pictured } from '../../../components/named';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { type Choice, ChoiceSheet } from './ChoiceSheet';

interface FileSlotProps {
  /** What it holds, such as "教案文件". */
  name: string;
  /** Stands for the file; without one the user may add it. */
  picture?: ImageSourcePropType;
  /** What the user may add it from; each gets what closes the sheet. */
  choices: readonly (Omit<Choice, 'onPress'> & { onPress: (close: () => void) => void })[];
  /** Without it, there is nothing to remove. */
  onRemove?: () => void;
  /** Beside the picture. */
  children?: ReactNode;
}

/** A place for one file of a form. */
export function FileSlot({ name, picture, choices, onRemove, children }: FileSlotProps) {
  const [open, setOpen] = useState<'choices' | 'removal'>();
  const close = () => setOpen(undefined);
  const remove = () => {
    close();
    onRemove?.();
  };
  return (
    <View style={styles.slot}>
      {picture ? (
        <Image {...pictured(name)} resizeMode="cover" source={picture} style={styles.picture} />
      ) : (
        <PressArea accessibilityLabel={`上传${name}`} onPress={() => setOpen('choices')}>
          <Image
            source={require('../../../app/assets/images/orderPractice/uploadImageIcon.png')}
            style={styles.picture}
          />
        </PressArea>
      )}
      <View style={styles.side}>
        {children}
        {onRemove && (
          <PressArea
            accessibilityLabel={`删除${name}`}
            hitSlop={reach(size(26))}
            onPress={() => setOpen('removal')}
            style={styles.remove}
          >
            <Label style={styles.removeText}>删除</Label>
          </PressArea>
        )}
      </View>
      <ChoiceSheet
        choices={choices.map((choice) => ({ ...choice, onPress: () => choice.onPress(close) }))}
        onClose={close}
        visible={open === 'choices'}
      />
      <MyModal
        animationType="fade"
        button={[
          { id: 'cancel', name: '取消', onPress: close },
          { id: 'remove', name: '删除', onPress: remove, additional_sty: { color: colors.orange } },
        ]}
        hasModalTitle
        modalMsg={[{ id: '1', content: '删除后无法恢复，是否确认删除', additional_sty: { textAlign: 'center' } }]}
        modalTitle={{ title: '温馨提示' }}
        modalVisible={open === 'removal'}
        onRequestClose={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { flexDirection: 'row', gap: size(15) },
  picture: { width: size(100), height: size(100), borderRadius: size(8) },
  side: { flex: 1, gap: size(8), justifyContent: 'center' },
  remove: {
    alignSelf: 'flex-start',
    height: size(26),
    paddingHorizontal: size(14),
    justifyContent: 'center',
    borderRadius: size(13),
    borderWidth: 1,
    borderColor: colors.orange,
  },
  removeText: { fontSize: font(12), color: colors.orange },
});
