import { Image, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { picture } from '../../../core/settings';

/** Stands where something is still to come. `name` is that of its picture. */
export const Prompt = ({ name, text }: { name: string; text: string }) => (
  <View style={styles.prompt}>
    <Image source={{ uri: picture(`/rn/app/Commentdetails/${name}.png`) }} style={styles.picture} />
    <Label style={styles.text}>{text}</Label>
  </View>
);

const styles = StyleSheet.create({
  prompt: { paddingVertical: size(20), gap: size(12), alignItems: 'center' },
  picture: { width: size(198), height: size(150) },
  text: { fontSize: font(13), color: colors.textFaint },
});
