import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { Label } from '../../../components/Label';
import { nothing, useLoaded } from '../../../components/loading/useLoaded';
import { MarkedTab } from '../../../components/MarkedTab';
import { colors, font, size } from '../../../components/theme';
import { push, useParams } from '../../../core/navigation';
import { routerNavigateLogin } from '../../../core/pages';
import { dispatch, getState } from '../../../core/store';
import { isSignedIn } from '../../../models/app/rights';
import { getCourseTeachInfo } from '../../../services/teachers';
import { Introduction } from './Introduction';
import { TeachBlessing, useBlessings } from './TeachBlessing';
import { TeachContent, useTeacherArticles } from './TeachContent';
import { TeachCurriculum } from './TeachCurriculum';
import { TeacherHead } from './TeacherHead';

const tabs = ['学员评价', '推荐书课', '备考干货'];

/** A teacher, what students wish him, and what he recommends and writes. */
export function TeachDetail() {
  const params = useParams<'TeachDetail'>();
  const { teacherId } = params;
  const articles = useTeacherArticles(params);
  const blessings = useBlessings(teacherId);
  const { data: teacher } = useLoaded(
    async () => (teacherId ? getCourseTeachInfo({ teacher_id: teacherId }) : nothing()),
    [teacherId],
    { onReturn: true },
  );
  const [chosen, setChosen] = useState(0);

  const write = () =>
    isSignedIn(getState().app)
      ? dispatch(push('SendBlessing', { teacherId: teacherId ?? '' }))
      : void routerNavigateLogin();

  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        {teacher && <TeacherHead teacher={teacher} />}
        {!!teacher?.content && <Introduction text={teacher.content} />}
        <View style={styles.space} />
        {!!teacherId && (
          <View style={styles.tabs}>
            {tabs.map((name, place) => (
              <MarkedTab
                isChosen={place === chosen}
                key={name}
                markStyle={styles.mark}
                name={name}
                nameStyle={styles.name}
                onPress={() => setChosen(place)}
                style={styles.tab}
              >
                {place === 0 && Number(teacher?.bless_total_count) > 0 && (
                  <Label style={[styles.count, chosen === 0 && styles.chosenCount]}>{teacher?.bless_total_count}</Label>
                )}
              </MarkedTab>
            ))}
          </View>
        )}
        <View style={[styles.content, chosen === 0 && styles.blessings]}>
          {chosen === 0 && <TeachBlessing list={blessings} />}
          {chosen === 1 && <TeachCurriculum teacherId={teacherId ?? ''} />}
          {chosen === 2 && <TeachContent list={articles} />}
        </View>
      </ScrollView>
      {chosen === 0 && (
        <GradientButton btnText="立即评价" customBtnStyle={styles.write} onClickBtn={() => void write()} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  space: { height: size(10), backgroundColor: '#F5F5F5' },
  tabs: { flexDirection: 'row', backgroundColor: colors.card },
  tab: { flex: 1 },
  name: { fontSize: font(15), color: colors.textSoft },
  mark: { width: size(60) },
  count: {
    position: 'absolute',
    top: size(4),
    left: '50%',
    marginLeft: font(34),
    fontSize: font(10),
    color: colors.textFaintest,
  },
  chosenCount: { color: colors.text },
  // A shorter tab doesn't move the page under the student's finger; the last row stays clear of the button.
  content: { flexGrow: 1, minHeight: size(420), paddingBottom: size(70) },
  blessings: { backgroundColor: colors.card },
  write: { position: 'absolute', bottom: size(20), alignSelf: 'center' },
});
