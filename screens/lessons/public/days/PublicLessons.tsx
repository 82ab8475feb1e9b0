/*
 * Shows the major's public lessons under two tabs, one for lessons to come or live and one for
 * replays. A single request brings both lists, and the chosen tab decides which of them `DayList`
 * gets and how it looks. Until the student picks a tab, the loaded data picks it. A tap on a
 * lesson opens its own page, where the acting is done.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefContents, Loading } from '../../../../components/defaultPages';
import { useLoaded } from '../../../../components/loading/useLoaded';
import { useOnReturn } from '../../../../components/loading/useOnReturn';
import { WhenLoaded } from '../../../../components/loading/WhenLoaded';
import { MarkedTab } from '../../../../components/MarkedTab';
import { BackButton, HeaderBar } from '../../../../components/shell/StackHeader';
import { colors, font, size } from '../../../../components/theme';
import { push } from '../../../../core/navigation';
import { dispatch, useSelector } from '../../../../core/store';
import { getPublicCourseList } from '../../../../services/publicLessons';
import { DayList } from './DayList';
import { actionOf, hasLessonsToCome } from './days';

/**
 * `list` is the field of the answer that a tab shows, and `empty` describes the page for an empty
 * list. What remains, `isMarked` or `isPast`, goes to `DayList` as props, so a further key here
 * would be passed on too.
 */
const tabs = {
  直播预约: { list: 'live_data', empty: { msg: '当前暂无直播', type: 'publicPlayLive' }, isMarked: hasLessonsToCome },
  查看回放: { list: 'playback_data', empty: { msg: '当前暂无回放', type: 'publicPlayBack' }, isPast: true },
} as const;
type TabName = keyof typeof tabs;
/**
 * The tabs stand in the order in which they are written above.
 */
const names = Object.keys(tabs) as TabName[];

/** The public lessons of the major: those to come and live, and the replays. */
export function PublicLessons() {
  const userId = useSelector((state) => state.app.user.id);
  const { majorId } = useSelector((state) => state.app.currentMajor);
  const lessons = useLoaded(() => getPublicCourseList({ id: userId, majorId, limit: null }), [userId, majorId], {
    onReturn: true,
  });
  // Undefined means that the student hasn't picked a tab, which is different from having picked
  // the first one.
  const [chosen, choose] = useState<TabName>();
  // Whoever comes back from a lesson begins with those to come.
  useOnReturn(true, () => choose(undefined));
  // While nothing is loaded this compares undefined with 0 and is false, so the page begins on the
  // first tab.
  const hasOnlyReplays = lessons.data?.live_data.length === 0;
  // With no lessons to come the replays are shown, but a tap on the first tab still wins and leads
  // to its empty page.
  const name = chosen ?? (hasOnlyReplays ? '查看回放' : '直播预约');
  const { list, empty, ...look } = tabs[name];
  // The tab's name is the key of `DayList`, so a change of tab builds a new list instead of
  // keeping the scroll position of the other. The action of a tap is ignored: whatever the button
  // says, the lesson's page opens.
  return (
    <>
      <HeaderBar background={colors.page}>
        <BackButton />
        <View accessibilityRole="tablist" style={styles.tabs}>
          {names.map((tab) => (
            <MarkedTab
              chosenStyle={styles.chosen}
              isChosen={tab === name}
              key={tab}
              mark={null}
              name={tab}
              nameStyle={styles.name}
              onPress={() => choose(tab)}
            />
          ))}
        </View>
      </HeaderBar>
      <WhenLoaded
        empty={<DefContents {...empty} />}
        isEmpty={(data) => data[list].length === 0}
        loaded={lessons}
        loading={<Loading msg="正在加载，请稍后！" />}
      >
        {(data) => (
          <DayList
            actionOf={actionOf}
            days={data[list]}
            key={name}
            onPress={(_, { lesson_id: lessonId }) => dispatch(push('PublicReservation', { lessonId }))}
            {...look}
          />
        )}
      </WhenLoaded>
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { flex: 1, marginRight: 40, flexDirection: 'row', justifyContent: 'center', gap: size(12) },
  name: { fontSize: font(14), color: colors.text },
  chosen: { fontSize: font(18), fontWeight: 'bold' },
});
