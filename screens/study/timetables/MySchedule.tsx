import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { useLoaded } from '../../../components/loading/useLoaded';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PictureViewer } from '../../../components/PictureViewer';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { useSelector } from '../../../core/store';
import { currentStudent } from '../../../models/app/currentStudent';
import { getTimeTable } from '../../../services/courses';
import { inOrder } from './folds';

/** 我的课表: the timetables of the student's classes by major, as pictures. */
export function MySchedule() {
  const majorId = useSelector((state) => state.app.currentMajor.majorId);
  const timetables = useLoaded(() => getTimeTable({ id: currentStudent().userId }));
  const [open, setOpen] = useState<number | undefined>(0);
  const [seen, setSeen] = useState<number>();
  return (
    <WhenLoaded empty={<DefContents msg="暂无课表" type="live" />} failedIsEmpty loaded={timetables}>
      {(data) => {
        const folds = inOrder(data, majorId);
        const courses = folds[open ?? -1]?.timetable ?? [];
        return (
          <ScrollView contentContainerStyle={styles.page}>
            {folds.map(({ major_name }, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a major may have several.
              <View key={place} style={styles.fold}>
                <PressArea
                  aria-expanded={place === open}
                  onPress={() => setOpen(place === open ? undefined : place)}
                  style={styles.head}
                >
                  <Label style={styles.major}>{major_name}</Label>
                  <IconFont color={colors.textFaint} name={place === open ? 'san-zhedie' : 'san-jinru'} size={14} />
                </PressArea>
                {place === open &&
                  courses.map(({ course_name, timetable_url }, index) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: two courses may have the same name.
                    <View key={index} style={styles.course}>
                      <Label style={styles.name}>{course_name}</Label>
                      {timetable_url ? (
                        <PressArea accessibilityLabel={`${course_name}课表`} onPress={() => setSeen(index)}>
                          <Image resizeMode="stretch" source={{ uri: timetable_url }} style={styles.picture} />
                        </PressArea>
                      ) : null}
                    </View>
                  ))}
              </View>
            ))}
            {seen !== undefined && (
              <PictureViewer
                onClose={() => setSeen(undefined)}
                pictures={courses.map(({ timetable_url }) => timetable_url ?? '')}
                start={seen}
              />
            )}
          </ScrollView>
        );
      }}
    </WhenLoaded>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: size(12), gap: size(12) },
  fold: { backgroundColor: colors.card },
  head: {
    minHeight: size(50),
    paddingHorizontal: size(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  major: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  course: { paddingHorizontal: size(16), paddingBottom: size(16), gap: size(10) },
  name: { fontSize: font(14), color: colors.textSoft },
  picture: { width: size(343), height: size(193) },
});
