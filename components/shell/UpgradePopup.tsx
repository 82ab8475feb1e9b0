import { Image, StyleSheet, View } from 'react-native';
import { picture } from '../../core/settings';
import { type ButtonLook, CardButton } from '../dialogs/CardButton';
import { Label } from '../Label';
import { colors, font, size } from '../theme';

interface UpgradePopupProps {
  updateDes?: string;
  /** Offers no way to refuse. */
  forceUpdate?: boolean;
  onUpgrade: () => void;
  onRefuse: () => void;
}

const upgrade: ButtonLook = { fill: '#00D5F3', border: '#00D5F3', color: '#FFFFFF' };
const refuse: ButtonLook = { fill: colors.card, border: '#CACACA', color: '#CACACA' };

/** The content of the popup that offers a new version. */
export const UpgradePopup = ({ updateDes, forceUpdate, onUpgrade, onRefuse }: UpgradePopupProps) => (
  <View style={styles.card}>
    <Image resizeMode="stretch" source={{ uri: picture('/rn/app/upgrade01.png') }} style={styles.picture} />
    <View style={styles.panel}>
      <Label style={styles.title}>发现新版本</Label>
      <Label style={styles.text}>{updateDes}</Label>
      <View style={[styles.buttons, forceUpdate && styles.single]}>
        {!forceUpdate && (
          <CardButton
            fontSize={14}
            height={30}
            look={refuse}
            onPress={onRefuse}
            style={styles.button}
            text="残忍拒绝"
          />
        )}
        <CardButton
          fontSize={14}
          height={30}
          look={upgrade}
          onPress={onUpgrade}
          style={styles.button}
          text="立即升级"
        />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { width: size(294), borderRadius: 15, overflow: 'hidden' },
  picture: { width: size(294), height: size(130), backgroundColor: '#00D5F3' },
  panel: { marginTop: -5, backgroundColor: colors.card, alignItems: 'center', paddingTop: size(15) },
  title: { fontSize: font(20), fontWeight: 'bold', color: '#575757', textAlign: 'center' },
  text: { width: '80%', marginTop: size(10), fontSize: font(14), lineHeight: size(20), color: '#575757' },
  buttons: { width: '80%', flexDirection: 'row', justifyContent: 'space-between', marginVertical: size(15) },
  single: { justifyContent: 'center' },
  button: { width: size(103) },
});
