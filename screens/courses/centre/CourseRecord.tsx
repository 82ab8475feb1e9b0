import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { font, size } from '../../../components/theme';
import type { ViewRecord } from './records';

interface CourseRecordProps {
  courseRecord: ViewRecord;
  onContinue: () => void;
  onClose: () => void;
  /** How high it floats. */
  style: StyleProp<ViewStyle>;
}

/** The floating bar with which the student goes on where he stopped. */
export const CourseRecord = ({ courseRecord, onContinue, onClose, style }: CourseRecordProps) => (
  <View style={[styles.bar, style]}>
    <PressArea accessibilityLabel="关闭" onPress={onClose} style={styles.close}>
      <Label style={styles.cross}>×</Label>
    </PressArea>
    <PressArea element="课程首页-课程记录" onPress={onContinue} style={styles.lesson}>
      <View style={styles.texts}>
        <Label numberOfLines={1} style={styles.name}>{`继续学习：${courseRecord.lesson_name}`}</Label>
        <Label numberOfLines={1} style={styles.place}>
          {[courseRecord.shift_name, courseRecord.stage_name].filter(Boolean).join('  ')}
        </Label>
      </View>
      <View style={styles.ring}>
        <IconFont color="#FFFFFF" name="san-bofang" size={12} />
      </View>
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    alignSelf: 'center',
    width: size(343),
    height: size(58),
    flexDirection: 'row',
    borderRadius: size(8),
    backgroundColor: 'rgba(130, 134, 142, 0.9)',
  },
  close: { width: size(50), alignItems: 'center', justifyContent: 'center' },
  cross: { fontSize: font(30), color: '#FFFFFF' },
  lesson: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size(12), paddingRight: size(16) },
  texts: { flex: 1, gap: size(4) },
  name: { fontSize: font(14), color: '#FFFFFF' },
  place: { fontSize: font(12), color: '#FFFFFF' },
  ring: {
    width: size(28),
    height: size(28),
    borderRadius: size(14),
    borderWidth: 1,
    borderColor: '#FFFFFF',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
