import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { pictured } from '../../../../components/named';
import { PressArea } from '../../../../components/PressArea';
import { RemotePicture } from '../../../../components/RemotePicture';
import { colors, font, size } from '../../../../components/theme';
import { filterDataisNull } from '../../../../core/checks';
import { picture } from '../../../../core/settings';
import { sameId } from '../../../../models/ids';
import type { Id } from '../../../../services/records';
import type { CourseStage } from '../records';

const notBegun = { text: '未开始', color: '#999999', backgroundColor: '#EEEEEE' };
const statuses: Record<string, typeof notBegun | undefined> = {
  0: notBegun,
  1: { text: '更新中', color: colors.underWay, backgroundColor: '#FFE7D6' },
  2: { text: '已完结', color: colors.brand, backgroundColor: '#E4FBF5' },
};

function Notice({ type, lesson }: { type: Id; lesson: string }) {
  return (
    <View style={styles.line}>
      {!sameId(type, 2) && (
        <View style={styles.live}>
          <IconFont color="#FFFFFF" name="a-zu8405" size={10} />
          <Label style={styles.liveText}>直播中</Label>
        </View>
      )}
      <Label numberOfLines={1} style={styles.notice}>{`上次学习：${lesson}`}</Label>
    </View>
  );
}

/** A stage of a course's shift. */
export function CourseStageCard({ stage, onPress }: { stage: CourseStage; onPress: () => void }) {
  const { current_update_status, current_notice_type, current_notice_message, teacher_info } = stage;
  const status = statuses[Number(current_update_status)];
  const isReady = status === notBegun;
  const nextLesson = isReady && stage.ready_start_lesson?.lesson_name;
  const lesson = current_notice_message?.lesson_name;
  const hasNotice = !!lesson && filterDataisNull(current_notice_type) && ![0, 3].includes(Number(current_notice_type));
  return (
    <PressArea onPress={onPress} style={styles.card}>
      {status && (
        <View style={[styles.status, { backgroundColor: status.backgroundColor }]}>
          <Label style={[styles.statusText, { color: status.color }]}>{status.text}</Label>
        </View>
      )}
      <View style={styles.head}>
        <Label numberOfLines={1} style={styles.name}>
          {stage.stage_name}
        </Label>
        {isReady && (
          <RemotePicture
            {...pictured('即将开课')}
            source={{ uri: picture('/rn/app/course/ready.png') }}
            style={styles.ready}
          />
        )}
      </View>
      {hasNotice && <Notice lesson={lesson} type={current_notice_type} />}
      <View style={styles.line}>
        <RemotePicture
          source={{ uri: teacher_info?.face_url || picture('/rn/app/course/teacher.png') }}
          style={styles.portrait}
        />
        <Label numberOfLines={1} style={styles.teacher}>
          {`${nextLesson ? `${nextLesson} | ` : ''}主讲老师：${teacher_info?.teacher_name || 'Tarvel'}老师`}
        </Label>
        <View style={styles.enter}>
          <IconFont color={colors.brand} name="san-jinru" size={10} />
        </View>
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: { padding: size(12), borderRadius: size(8), backgroundColor: colors.page, gap: size(8) },
  status: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: size(8),
    paddingVertical: size(3),
    borderTopRightRadius: size(8),
    borderBottomLeftRadius: size(8),
  },
  statusText: { fontSize: font(10) },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(6), paddingRight: size(44) },
  name: { flexShrink: 1, fontSize: font(14), lineHeight: size(20), fontWeight: 'bold', color: colors.text },
  ready: { width: size(44), height: size(14) },
  line: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  live: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(2),
    paddingHorizontal: size(4),
    paddingVertical: size(2),
    borderRadius: size(4),
    backgroundColor: '#FD7D1B',
  },
  liveText: { fontSize: font(10), color: '#FFFFFF' },
  notice: { flex: 1, fontSize: font(12), color: '#FF4E4E' },
  portrait: { width: size(24), height: size(24), borderRadius: size(12) },
  teacher: { flex: 1, fontSize: font(12), color: colors.textFaint },
  enter: {
    width: size(20),
    height: size(20),
    borderRadius: size(10),
    backgroundColor: colors.brandSoft,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
