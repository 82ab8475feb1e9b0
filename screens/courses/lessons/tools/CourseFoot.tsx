import { StyleSheet } from 'react-native';
import { GradientButton } from '../../../../components/buttons';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { useShare } from '../../../../components/share/useShare';
import { colors, font, size } from '../../../../components/theme';
import { useParams } from '../../../../core/navigation';
import type { CourseShare } from '../../../../services/courses';
import { FootBar } from '../FootBar';
import { openStageAdvert, type StageAdvert } from './useStageAdvert';

/** The bar below the lessons: sharing the course, and the advert of its stage. Nothing without either. */
export function CourseFoot({ advert }: { advert?: StageAdvert }) {
  const { courseShare } = useParams<'Livelist'>();
  if (!courseShare && !advert) return null;
  return (
    <FootBar>
      {courseShare && <Share course={courseShare} isAlone={!advert} />}
      {advert && (
        <GradientButton
          btnText={advert.title}
          customBtnStyle={styles.advert}
          onClickBtn={() => openStageAdvert(advert)}
        />
      )}
    </FootBar>
  );
}

function Share({ course, isAlone }: { course: CourseShare; isAlone: boolean }) {
  const { title, content, image_url, share_url } = course;
  const { open, panel } = useShare({
    closesAtOnce: true,
    page: () => ({ title: title || content, description: content, thumbnail: image_url, url: share_url }),
  });
  return (
    <>
      <PressArea onPress={open} style={[styles.share, !isAlone && styles.left]}>
        <IconFont color={colors.text} name="fenxiang1" size={18} />
        <Label style={styles.text}>分享</Label>
      </PressArea>
      {panel}
    </>
  );
}

const styles = StyleSheet.create({
  share: { minWidth: 44, height: size(56), alignItems: 'center', justifyContent: 'center', gap: size(4) },
  left: { marginRight: 'auto' },
  text: { fontSize: font(12), color: colors.text },
  advert: { width: size(160) },
});
