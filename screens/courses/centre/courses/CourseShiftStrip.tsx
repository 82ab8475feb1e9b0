import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefContents } from '../../../../components/defaultPages';
import { AfterAMoment } from '../../../../components/loading/AfterAMoment';
import { Spinner } from '../../../../components/loading/Spinner';
import { type Loaded, nothing, useLoaded } from '../../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../../components/loading/WhenLoaded';
import { pictured } from '../../../../components/named';
import { prompt } from '../../../../components/prompts';
import { RemotePicture } from '../../../../components/RemotePicture';
import { TabStrip } from '../../../../components/TabStrip';
import { colors, size } from '../../../../components/theme';
import { picture } from '../../../../core/settings';
import { useSelector } from '../../../../core/store';
import { sameId } from '../../../../models/ids';
import { getCourseStage } from '../../../../services/courses';
import type { Id } from '../../../../services/records';
import type { ChosenStage, Course, CourseShift, CourseStage } from '../records';
import { CourseStageCard } from './CourseStageCard';

/** Left out, or 0, it does as well. */
const playsOnPhone = ({ allow_mobile }: CourseShift) => [0, 1].includes(Number(allow_mobile || 0));

/** The stages of the shift that the student has chosen; those of the first one come with the course. */
function useStages({ id, shift_info, stage_info }: Course, shift: Id | undefined): Loaded<CourseStage[]> {
  const userId = useSelector((state) => state.app.user.id);
  const { majorId, subjectId } = useSelector((state) => state.app.currentMajor);
  const place = { user_id: userId, course_id: id, major_id: majorId, subject_id: subjectId };
  const stages = useLoaded(
    async () => (shift === undefined ? nothing() : getCourseStage({ ...place, shift_id: shift })),
    [...Object.values(place), shift],
    { onReturn: 'behindAnswers' },
  );
  const isFirst = shift === undefined || sameId(shift, shift_info[0]?.id);
  return isFirst ? { ...stages, data: stages.data ?? stage_info } : stages;
}

interface ShiftStripProps {
  course: Course;
  newCourseEnterClass: (chosen: ChosenStage) => void;
}

/** The shifts of a course, and the stages of the chosen one. */
export function CourseShiftStrip({ course, newCourseEnterClass }: ShiftStripProps) {
  const [chosen, setChosen] = useState<Id>();
  const shifts = course.shift_info;
  const chosenShift = shifts.find(({ id }) => sameId(id, chosen));
  const shift = chosenShift ?? shifts[0];
  const stages = useStages(course, chosenShift?.id);
  /** Of the stages shown last: those of another shift have their room, so that the next course stays where it is. */
  const [height, setHeight] = useState(size(80));

  function choose(wanted: CourseShift) {
    if (sameId(wanted.id, chosen)) stages.reload();
    setChosen(wanted.id);
    if (playsOnPhone(wanted)) return;
    prompt({
      title: '温馨提示',
      content: '该课程不支持移动端播放，\n为了更好的体验，请在电脑端学习。',
      onConfirm: () => {},
    });
  }
  return (
    <View style={styles.card}>
      <TabStrip
        chosenId={shift?.id}
        entries={shifts}
        tab={(entry) => ({
          name: entry.course_name,
          onPress: () => choose(entry),
          chosenStyle: styles.chosen,
          markStyle: styles.mark,
          children: Number(entry.is_new) > 0 && (
            <RemotePicture
              {...pictured('直播')}
              source={{ uri: picture('/rn/app/course/live.png') }}
              style={styles.badge}
            />
          ),
        })}
      />
      {shift && !playsOnPhone(shift) && <DefContents msg="暂无课程！" type="live" />}
      {shift && playsOnPhone(shift) && (
        <WhenLoaded
          empty={<DefContents msg="课程暂未开始" type="live" />}
          loaded={stages}
          loading={
            <View style={[styles.waiting, { height }]}>
              <AfterAMoment>
                <Spinner />
              </AfterAMoment>
            </View>
          }
        >
          {(list) => (
            <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.stages}>
              {list.map((stage) => (
                <CourseStageCard
                  key={stage.id}
                  onPress={() => newCourseEnterClass({ course, shift, stage })}
                  stage={stage}
                />
              ))}
            </View>
          )}
        </WhenLoaded>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: -size(15),
    paddingHorizontal: size(12),
    paddingBottom: size(12),
    borderRadius: size(14),
    backgroundColor: colors.card,
  },
  chosen: { fontWeight: 'bold', color: colors.text },
  mark: { width: size(16), height: size(2) },
  badge: { position: 'absolute', top: size(2), right: -size(4), width: size(26), height: size(14) },
  stages: { gap: size(10), marginTop: size(6) },
  waiting: { marginTop: size(6), paddingTop: size(30) },
});
