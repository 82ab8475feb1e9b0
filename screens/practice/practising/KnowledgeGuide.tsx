import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Dialog } from '../../../components/dialogs/Dialog';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { usePictureSize } from '../../../components/usePictureSize';
import { picture } from '../../../core/settings';
import { local, readValue } from '../../../core/storage';

const key = 'isKnowledgeGuideImg';
const guide = picture('/rn/app/tiku/knowledgeGuide.png');

/** Shows once how to practise by knowledge point. */
export function KnowledgeGuide() {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    readValue(key).then((seen) => setOpen(!seen));
  }, []);
  const isLoaded = !!usePictureSize(isOpen ? guide : undefined);
  const close = () => setOpen(false);
  const remember = () => {
    close();
    local.set(key, 'knowledgeGuideImg').catch(console.log);
  };
  return (
    <Dialog onBack={close} opensItself place="fill" visible={isOpen && isLoaded}>
      <Image resizeMode="stretch" source={{ uri: guide }} style={styles.picture} />
      <View pointerEvents="box-none" style={styles.foot}>
        <PressArea onPress={remember} style={styles.button}>
          <Label style={styles.text}>我知道了</Label>
        </PressArea>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  picture: StyleSheet.absoluteFill,
  foot: { position: 'absolute', left: 0, right: 0, bottom: size(60), alignItems: 'center' },
  button: {
    width: size(140),
    height: Math.max(40, size(40)),
    borderRadius: size(20),
    borderWidth: 1,
    borderColor: colors.brand,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: font(16), color: colors.brand },
});
