import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '../../../components/Avatar';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { useShare } from '../../../components/share/useShare';
import { colors, font, size } from '../../../components/theme';
import { currencyDate, hoursOf } from '../../../core/dates';
import { push } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import type { PictureAdvert } from '../../../services/adverts';
import type { LessonDetail } from '../../../services/lessons';
import { lessonShare, type SharedLesson } from './lessonShare';

interface CourseDetailsViewProps extends SharedLesson {
  lessonDetail: LessonDetail;
  /** The notice below. */
  lessonDetailInfo?: PictureAdvert | null;
  goAdv: (advert: PictureAdvert) => void;
  /** The tag beside the lesson's name. */
  isLive?: string | null;
}

/** What a lesson is about: its time, its teacher, and a way to share it. */
export function CourseDetailsView({
  lessonDetail,
  lessonDetailInfo,
  goAdv,
  isLive,
  ...lesson
}: CourseDetailsViewProps) {
  const share = useShare({ page: () => lessonShare(lessonDetail.name, lesson), isLink: false, closesAtOnce: true });
  const { name, start_time, end_time, teacher } = lessonDetail;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.card}>
        <View style={styles.head}>
          <Label numberOfLines={1} style={styles.name}>
            {name}
          </Label>
          {!!isLive && <Label style={styles.tag}>{isLive}</Label>}
          <PressArea hitSlop={reach(size(24))} onPress={share.open} style={styles.share}>
            <Label style={styles.shareText}>分享好友</Label>
            <IconFont color={colors.brand} name="transmit" size={size(14)} />
          </PressArea>
        </View>
        {!!start_time && (
          <Label style={styles.time}>
            {`${currencyDate(start_time, 6)}     ${hoursOf({ start_time, end_time })} `}
          </Label>
        )}
      </View>
      {teacher && (
        <PressArea
          onPress={() => dispatch(push('TeachDetail', { teacherId: teacher.id }))}
          style={[styles.card, styles.teacher]}
        >
          <Avatar address={teacher.face_url} />
          <View style={styles.texts}>
            <Label style={styles.teacherName}>{teacher.teacher_name}</Label>
            <Label style={styles.content}>{teacher.content}</Label>
          </View>
        </PressArea>
      )}
      {lessonDetailInfo && (
        <PressArea accessibilityLabel={lessonDetailInfo.title ?? '活动'} onPress={() => goAdv(lessonDetailInfo)}>
          <Image resizeMode="stretch" source={{ uri: lessonDetailInfo.img }} style={styles.notice} />
        </PressArea>
      )}
      {share.panel}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: size(16), gap: size(10) },
  card: { padding: size(12), borderRadius: size(8), backgroundColor: colors.card, gap: size(8) },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  name: { flexShrink: 1, fontSize: font(16), fontWeight: 'bold', color: colors.text },
  tag: {
    flexShrink: 0,
    paddingHorizontal: size(6),
    lineHeight: size(18),
    borderRadius: size(4),
    fontSize: font(10),
    color: colors.orange,
    backgroundColor: '#FFEDE5',
    overflow: 'hidden',
  },
  share: {
    marginLeft: 'auto',
    flexShrink: 0,
    minHeight: size(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
  },
  shareText: { fontSize: font(12), color: colors.brand },
  time: { fontSize: font(12), color: colors.textFaint },
  teacher: { flexDirection: 'row', alignItems: 'center', gap: size(12) },
  texts: { flex: 1, gap: size(4) },
  teacherName: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  content: { fontSize: font(12), lineHeight: size(18), color: colors.textFaint },
  notice: { width: size(343), height: size(90), borderRadius: size(8) },
});
