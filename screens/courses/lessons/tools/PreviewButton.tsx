import { Image, StyleSheet } from 'react-native';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import { picture } from '../../../../core/settings';
import { useLessonActions } from '../LessonActions';
import type { Lesson } from '../records';

/** Opens a lesson's preview video. */
export function PreviewButton(_: { lesson: Lesson }) {
  const { ensureSignedIn } = useLessonActions();
  return (
    <PressArea onPress={() => ensureSignedIn()} style={styles.button}>
      <Image source={{ uri: picture('/rn/app/course/preview.png') }} style={styles.picture} />
      <Label style={styles.text}>预习</Label>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 40, alignItems: 'center', gap: size(4) },
  picture: { width: size(24), height: size(24) },
  text: { fontSize: font(12), color: colors.brand },
});
