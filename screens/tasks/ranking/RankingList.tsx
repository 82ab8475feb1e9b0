import { type ReactNode, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Label } from '../../../components/Label';
import { pictured } from '../../../components/named';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { twoDigits } from '../../../core/dates';
import { hidePhone } from '../../../core/hidePhone';
import { picture } from '../../../core/settings';
import type { Count } from '../../../services/records';
import type { SignedInStudent, SignInRanking } from '../../../services/tasks';

const tables = [
  { title: '连续打卡', own: 'my_rank', all: 'rank', days: 'max_continuity_count' },
  { title: '累计打卡', own: 'my_rank_table_2', all: 'rank_table_2', days: 'clock_in_count' },
] as const;

const medals = [1, 2, 3].map((place) => picture(`/rn/app/taskList/ranking${place}.png`));

interface RankingListProps {
  ranking?: SignInRanking;
  style?: StyleProp<ViewStyle>;
}

/** The ranking of a subject's students by the days they signed in; nothing at all without students. */
export function RankingList({ ranking, style }: RankingListProps) {
  const [chosen, setChosen] = useState<(typeof tables)[number]>(tables[0]);
  const own = ranking?.[chosen.own];
  const hasOwn = !!own && Object.keys(own).length > 0;
  const students = ranking?.[chosen.all] ?? [];
  if (!hasOwn && students.length === 0) return null;
  return (
    <View style={style}>
      <View style={styles.head}>
        <Label accessibilityRole="header" style={styles.title}>
          排行榜
        </Label>
        <Label style={styles.note}>榜单十分钟更新一次</Label>
      </View>
      <View style={styles.track}>
        {tables.map((table) => (
          <PressArea
            accessibilityRole="tab"
            aria-selected={table === chosen}
            hitSlop={reach(size(28))}
            key={table.title}
            onPress={() => setChosen(table)}
            style={[styles.tab, table === chosen && styles.chosen]}
          >
            <Label style={[styles.tabText, table === chosen && styles.chosenText]}>{table.title}</Label>
          </PressArea>
        ))}
      </View>
      {hasOwn && (
        <Row days={own[chosen.days]} name={own.user_nicename || '默认用户'} student={own}>
          <Label style={styles.note}>我的排名</Label>
          <Label style={styles.ownPlace}>{own.rank}</Label>
        </Row>
      )}
      {students.map((student, index) => (
        <Row
          days={student[chosen.days]}
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place.
          key={index}
          name={student.user_nicename || hidePhone(student.user_phone)}
          student={student}
        >
          {medals[index] ? (
            <Image {...pictured(`第${index + 1}名`)} source={{ uri: medals[index] }} style={styles.medal} />
          ) : (
            <Label style={styles.place}>{twoDigits(index + 1)}</Label>
          )}
        </Row>
      ))}
    </View>
  );
}

interface RowProps {
  student: SignedInStudent;
  name: string;
  days: Count | undefined;
  children: ReactNode;
}

const Row = ({ student, name, days, children }: RowProps) => (
  <View accessible style={styles.row}>
    <View style={styles.start}>{children}</View>
    <Image source={{ uri: student.image_icon || picture('/tvl_we_app/teacher/33.jpg') }} style={styles.avatar} />
    <Label numberOfLines={1} style={styles.name}>
      {name}
    </Label>
    <Label style={styles.days}>{days ?? 0}天</Label>
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: size(10) },
  title: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  note: { fontSize: font(12), color: colors.textFaint },
  track: {
    flexDirection: 'row',
    marginVertical: size(12),
    padding: size(2),
    borderRadius: size(16),
    backgroundColor: colors.line,
  },
  tab: { flex: 1, height: size(28), borderRadius: size(14), alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: colors.card },
  tabText: { fontSize: font(14), color: colors.textFaint },
  chosenText: { color: colors.text },
  row: { minHeight: size(56), flexDirection: 'row', alignItems: 'center', gap: size(10) },
  start: { width: size(52), alignItems: 'center' },
  ownPlace: { fontSize: font(16), fontWeight: 'bold', color: colors.brand },
  medal: { width: size(24), height: size(28) },
  place: { fontSize: font(14), color: colors.textFaint },
  avatar: { width: size(36), height: size(36), borderRadius: size(18), backgroundColor: colors.line },
  name: { flex: 1, fontSize: font(14), color: colors.text },
  days: { fontSize: font(14), color: colors.brand },
});
