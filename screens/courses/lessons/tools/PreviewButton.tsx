import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { ModalFloatButton } from '../../../../components/dialogs/ModalFloatButton';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import { useParams } from '../../../../core/navigation';
import { picture } from '../../../../core/settings';
import { InlineVideo } from '../../../../player/InlineVideo';
import type { Lesson } from '../../../../services/lessons';
import { useLessonActions } from '../LessonActions';
import { trackInStage } from '../track';

/** Opens a lesson's preview video. */
export function PreviewButton({ lesson }: { lesson: Lesson }) {
  const { ensureSignedIn } = useLessonActions();
  const listparams = useParams<'Livelist'>();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const open = () => {
    if (!ensureSignedIn()) return;
    trackInStage('CoursePreview', listparams, lesson);
    setOpen(true);
  };
  return (
    <>
      <PressArea onPress={open} style={styles.button}>
        <Image source={{ uri: picture('/rn/app/course/preview.png') }} style={styles.picture} />
        <Label style={styles.text}>预习</Label>
      </PressArea>
      <ModalFloatButton butText="我知道了" isShow={isOpen} modalTitle="课前预习" onClose={close} onConfirm={close}>
        <Label style={styles.line}>PREVIEW BEFORE CLASS</Label>
        {isOpen && <InlineVideo autoPlay inlineOnly style={styles.video} url={lesson.guide_url ?? ''} />}
      </ModalFloatButton>
    </>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 40, alignItems: 'center', gap: size(4) },
  picture: { width: size(24), height: size(24) },
  text: { fontSize: font(12), color: colors.brand },
  line: { marginBottom: size(12), fontSize: font(12), color: colors.textFaint },
  video: { width: size(231), height: size(308) },
});
