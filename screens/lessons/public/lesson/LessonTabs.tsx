/*
 * Shows a lesson's description, goods and teacher under tabs. All contents are built first, and a
 * tab exists if its content isn't empty; the names of the tabs and the shown content both come
 * from that one record. The student's choice is kept here, and until there is one the first
 * remaining tab is shown.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '../../../../components/Avatar';
import { DefContents } from '../../../../components/defaultPages';
import { NewMallGoodsList } from '../../../../components/goods/NewMallGoodsList';
import { openMallGoods } from '../../../../components/goods/openMallGoods';
import { Label } from '../../../../components/Label';
import { MarkedTab } from '../../../../components/MarkedTab';
import { PressArea } from '../../../../components/PressArea';
import { filterDom } from '../../../../components/richText/filters';
import { colors, font, size } from '../../../../components/theme';
import { push } from '../../../../core/navigation';
import { dispatch } from '../../../../core/store';
import type { WholeLesson } from '../../../../services/publicLessons';

/**
 * The whole row can be pressed and opens the teacher's own page by the teacher's id.
 */
const Teacher = ({ teacher }: { teacher: NonNullable<WholeLesson['teacherInfo']> }) => (
  <PressArea onPress={() => dispatch(push('TeachDetail', { teacherId: teacher.id }))} style={styles.teacher}>
    <Avatar address={teacher.face_url} width={34} />
    <View style={styles.texts}>
      <Label style={styles.name}>{teacher.teacher_name}</Label>
      <Label style={styles.about}>{teacher.content}</Label>
    </View>
  </PressArea>
);

/** What there is about a public lesson. */
export function LessonTabs({ lesson: { course_desc, goods, teacherInfo } }: { lesson: WholeLesson }) {
  const [chosen, choose] = useState<string>();
  // An empty description or an empty list of goods leaves a falsy value here, which removes the
  // tab below. The teacher's tab has an element in either case, if need be the one saying that
  // there is nothing, so at least one tab remains.
  const all: Record<string, ReactNode> = {
    详情: course_desc && filterDom(course_desc, 14, '#333', true),
    课程: goods.length > 0 && <NewMallGoodsList goCommodityDetails={openMallGoods} goodsList={goods} />,
    授课老师: teacherInfo ? <Teacher teacher={teacherInfo} /> : <DefContents msg="当前暂无内容！" />,
  };
  // The tabs keep the order of the record. A lesson with goods but no description has 课程 and 授课老师,
  // and opens on 课程.
  const names = Object.keys(all).filter((name) => all[name]);
  const shown = chosen ?? names[0] ?? '';
  // The shown name is the key of the `ScrollView`, so each change of tab makes a new one that
  // starts at the top, rather than at the place scrolled to in the other content.
  return (
    <>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {names.map((name) => (
          <MarkedTab
            chosenStyle={styles.chosen}
            isChosen={name === shown}
            key={name}
            markStyle={styles.mark}
            name={name}
            onPress={() => choose(name)}
            style={styles.tab}
          />
        ))}
      </View>
      <ScrollView contentContainerStyle={styles.content} key={shown}>
        {all[shown]}
      </ScrollView>
    </>
  );
}

/**
 * A tab is at least 40 high, even where `size(41)` comes out smaller on a narrow screen.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', justifyContent: 'space-around', backgroundColor: colors.card },
  tab: { height: Math.max(40, size(41)) },
  chosen: { fontWeight: 'bold', color: colors.text },
  mark: { width: size(15) },
  content: { padding: size(16) },
  teacher: { flexDirection: 'row', gap: size(12) },
  texts: { flex: 1, gap: size(4) },
  name: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  about: { fontSize: font(13), lineHeight: size(20), color: colors.textSoft },
});
