/*
 * Loads one special course and shows its picture, texts, status and tabs, with sharing in the
 * header. Reservations made here aren't written into the loaded course: they are kept beside it by
 * lesson and laid over the lessons at drawing time. A press in the catalogue goes through
 * CourseTabs to act, whose onChange records the outcome, and the next drawing shows the new button
 * and number.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { DefContents, Loading } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { specialCourseAsCaller } from '../../../components/live/publicCallers';
import { usePublicLesson } from '../../../components/live/usePublicLesson';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PressArea } from '../../../components/PressArea';
import { useShare } from '../../../components/share/useShare';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import { getState } from '../../../core/store';
import { getSpecialCourseDetail } from '../../../services/publicLessons';
import { CourseStatus } from './CourseStatus';
import { CourseTabs } from './CourseTabs';
import { withReservation } from './reservation';
import { sharedCourse } from './sharedCourse';

/** A special course: what it is about, who teaches, and its lessons. */
export function SpecialCourseDetails() {
  const { specialId, title } = useParams<'SpecialCourseDetails'>();
  // User and major are read from the store inside the loader, so a load takes those of the moment
  // it runs. specialId is the value the load depends on.
  const course = useLoaded(() => {
    const { user, currentMajor } = getState().app;
    return getSpecialCourseDetail({ userId: user.id, majorId: currentMajor.majorId, specialId });
  }, [specialId]);
  /** What the student has reserved or taken back here, by the lesson's id. */
  const [changed, setChanged] = useState<Record<string, boolean>>({});
  // The update builds on the state before it, so two changes that come close together are both
  // kept. Object keys are strings, so a lesson_id of 7 and one of '7' share an entry.
  const { act, window } = usePublicLesson(specialCourseAsCaller(specialId), {
    onChange: ({ lesson_id }, isReserved) => setChanged((before) => ({ ...before, [lesson_id]: isReserved })),
    reserved: '已预约成功',
    cancelled: '已取消预约',
  });
  // page is a function so that course.data is read when the page is asked for. It may still be
  // undefined then, which sharedCourse allows for.
  const share = useShare({ page: () => sharedCourse(specialId, course.data), isLink: false, closesAtOnce: true });

  return (
    <>
      <StackHeader
        background={colors.page}
        backSize={13}
        right={
          <PressArea accessibilityLabel="分享" hitSlop={13} onPress={share.open}>
            <Image source={require('../../../app/assets/images/goods/goodsDetailShareBlack.png')} />
          </PressArea>
        }
        title={title || '专题课'}
      />
      <WhenLoaded
        empty={<DefContents msg="暂无数据!" />}
        loaded={course}
        loading={<Loading msg="正在加载，请稍后！" />}
      >
        {(about) => (
          <ScrollView contentContainerStyle={styles.content}>
            {!!about.detail_img && <Image source={{ uri: about.detail_img }} style={styles.picture} />}
            <View style={styles.card}>
              {!!about.special_title && <Label style={styles.title}>{about.special_title}</Label>}
              {!!about.special_desc && <Label style={styles.about}>{about.special_desc}</Label>}
              <CourseStatus hasDot is_finish={about.is_finish} />
            </View>
            <CourseTabs
              course={{
                ...about,
                course_list: about.course_list.map((lesson) => {
                  // undefined means untouched here, while false means taken back. A plain truth
                  // test would mix the two up and show a cancelled lesson as it was loaded.
                  const isReserved = changed[lesson.lesson_id];
                  // The change is laid over the loaded lesson, not over an earlier result, so
                  // repeated presses don't add up: a lesson loaded unreserved with 421 gives 422,
                  // then 421, then 422 again.
                  return isReserved === undefined ? lesson : withReservation(lesson, isReserved);
                }),
              }}
              onAct={act}
            />
          </ScrollView>
        )}
      </WhenLoaded>
      {window}
      {share.panel}
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: size(24), alignItems: 'center', gap: size(12) },
  picture: { width: '100%', height: size(180) },
  card: {
    width: size(343),
    padding: size(16),
    borderRadius: size(12),
    gap: size(8),
    backgroundColor: colors.card,
  },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  about: { fontSize: font(13), color: colors.textSoft },
});
