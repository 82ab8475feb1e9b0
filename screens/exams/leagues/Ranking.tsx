import { useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Avatar } from '../../../components/Avatar';
import { Label } from '../../../components/Label';
import { pictured } from '../../../components/named';
import { StackHeader } from '../../../components/shell/StackHeader';
import { colors, font, size } from '../../../components/theme';
import { filterDataisNull } from '../../../core/checks';
import { clockText, filterTime } from '../../../core/dates';
import { picture } from '../../../core/settings';
import type { LeagueRanking, RankedStudent } from '../../../services/leagues';
import { OwnCard } from './OwnCard';

const medals = ['one', 'two', 'three'].map((place) => picture(`/rn/app/tiku/league/rank_${place}.png`));

/** The bar is white once the page has been scrolled so far. */
const fadeLength = 150;

/** The ranked students below a picture, over which a bar fades in. */
export function Ranking({ ranking }: { ranking: LeagueRanking }) {
  const [whiteness, setWhiteness] = useState(0);
  const isWhite = whiteness === 1;
  return (
    <View style={styles.page}>
      <FlatList
        data={ranking.user100}
        keyExtractor={(_, index) => String(index)}
        ListHeaderComponent={<Head ranking={ranking} />}
        onScroll={({ nativeEvent: { contentOffset } }) =>
          setWhiteness(Math.min(1, Math.max(0, contentOffset.y / fadeLength)))
        }
        renderItem={({ item, index }) => <Row index={index} student={item} />}
        scrollEventThrottle={16}
      />
      <View style={styles.bar}>
        <StackHeader
          backColor={isWhite ? '#000000' : '#FFFFFF'}
          background={`rgba(255, 255, 255, ${whiteness})`}
          centred
          title={isWhite ? '模考联赛' : ''}
        />
      </View>
    </View>
  );
}

function Head({ ranking }: { ranking: LeagueRanking }) {
  // The design knows a status bar of 20.
  const lower = Math.max(0, useSafeAreaInsets().top - 20);
  return (
    <View style={{ paddingTop: size(93) + lower }}>
      <Image
        source={{ uri: picture('/rn/app/tiku/league/rank_bj.png') }}
        style={[styles.picture, { height: size(289) + lower }]}
      />
      <Label accessibilityRole="header" style={styles.title}>
        联赛排名
      </Label>
      <Label style={styles.days}>{filterTime(ranking.race_time[0] ?? {})}</Label>
      <OwnCard ranking={ranking} />
    </View>
  );
}

const Row = ({ student, index }: { student: RankedStudent; index: number }) => (
  <View style={styles.row}>
    <View style={styles.place}>
      {medals[index] ? (
        <Image {...pictured(`第${index + 1}名`)} source={{ uri: medals[index] }} style={styles.medal} />
      ) : (
        <Label style={styles.number}>{index + 1}</Label>
      )}
    </View>
    <Avatar address={student.image_icon} width={44} />
    <View style={styles.student}>
      <Label numberOfLines={1} style={styles.name}>
        {student.user_nicename}
      </Label>
      <Label style={styles.time}>考试用时: {clockText(student.usetime)}</Label>
    </View>
    <Label style={styles.score}>
      {student.ev}
      {filterDataisNull(student.ev) && <Label style={styles.unit}>分</Label>}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.card },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%' },
  title: { marginLeft: size(24), height: size(60), fontSize: font(36), fontWeight: 'bold', color: '#FFFFFF' },
  days: { marginLeft: size(24), fontSize: font(16), color: '#FFFFFF' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(10),
    marginHorizontal: size(16),
    paddingVertical: size(14),
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  place: { width: size(32), alignItems: 'center' },
  medal: { width: size(28), height: size(32) },
  number: { fontSize: font(16), fontWeight: 'bold', color: colors.textFaint },
  student: { flex: 1, gap: size(4) },
  name: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  time: { fontSize: font(12), color: colors.textFaint },
  score: { fontSize: font(18), fontWeight: 'bold', color: colors.orange },
  unit: { fontSize: font(12), fontWeight: 'normal' },
});
