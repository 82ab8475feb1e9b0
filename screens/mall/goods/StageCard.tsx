import { Image, StyleSheet, View } from 'react-native';
import { Gradient } from '../../../components/Gradient';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { filterDataisNull } from '../../../core/checks';
import { picture } from '../../../core/settings';
import type { TrialLesson, TrialStage } from '../../../services/goodsDetail';

/** A stage of the course, with the lessons that can be tried. */
export const StageCard = ({ stage, onTry }: { stage: TrialStage; onTry: (lesson: TrialLesson) => void }) => (
  <View style={styles.stage}>
    <Gradient style={styles.pill}>
      <Image source={{ uri: picture('/rn/app/mall/stage.png') }} style={styles.icon} />
      <Label numberOfLines={1} style={styles.stageName}>
        {stage.stage_name}
      </Label>
    </Gradient>
    <Label style={styles.about}>{stage.stage_desc}</Label>
    {stage.stage_subject_set.map((subject) => (
      <View key={subject.stage_subject_id}>
        <View style={styles.subject}>
          <Label style={styles.subjectName}>{subject.stage_subject_name}</Label>
          {filterDataisNull(subject.use_time) && <Label style={styles.faint}>共{subject.use_time}课时</Label>}
        </View>
        {subject.lesson_set.map((lesson) => (
          <View key={lesson.lesson_id} style={styles.lesson}>
            <Image source={{ uri: picture('/rn/app/mall/play.png') }} style={styles.play} />
            <View style={styles.texts}>
              <Label numberOfLines={1} style={styles.lessonName}>
                {lesson.lesson_name}
              </Label>
              {lesson.teacher_name ? <Label style={styles.faint}>主讲：{lesson.teacher_name}</Label> : null}
            </View>
            <PressArea
              accessibilityLabel={`试听${lesson.lesson_name}`}
              hitSlop={reach(size(26))}
              onPress={() => onTry(lesson)}
              style={styles.button}
            >
              <Label style={styles.buttonText}>试听</Label>
            </PressArea>
          </View>
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  stage: { padding: size(15), gap: size(10), backgroundColor: colors.card },
  pill: {
    height: size(28),
    maxWidth: '100%',
    paddingHorizontal: size(12),
    gap: size(6),
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: size(14),
  },
  icon: { width: size(16), height: size(16) },
  stageName: { flexShrink: 1, fontSize: font(13), fontWeight: 'bold', color: '#FFFFFF' },
  about: { fontSize: font(12), lineHeight: font(18), color: colors.textFaint },
  subject: {
    height: size(45),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  subjectName: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  faint: { fontSize: font(11), color: colors.textFaint },
  lesson: { minHeight: size(56), gap: size(10), flexDirection: 'row', alignItems: 'center' },
  play: { width: size(18), height: size(18) },
  texts: { flex: 1, gap: size(4) },
  lessonName: { fontSize: font(13), color: colors.text },
  button: {
    height: size(26),
    paddingHorizontal: size(14),
    borderRadius: size(13),
    borderWidth: 1,
    borderColor: colors.brand,
    justifyContent: 'center',
  },
  buttonText: { fontSize: font(12), color: colors.brand },
});
