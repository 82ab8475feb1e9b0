import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Label } from '../../components/Label';
import { PressArea, reach } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';
import { picture } from '../../core/settings';
import type { Id } from '../../services/records';

interface WelfareCourse {
  id: Id;
  name: string;
  keywords: string;
  price: Id;
}

interface WelfareProps {
  courseWelfareList: readonly WelfareCourse[];
  goCourseWelfare: (kind: 'fl') => void;
  goCommodityDetails: (course: WelfareCourse) => void;
}

/** A row of courses at a special price. */
export function CourseWelfare({ courseWelfareList, goCourseWelfare, goCommodityDetails }: WelfareProps) {
  const width = 0.95 * useWindowDimensions().width;
  const card = { width: 0.6 * width, height: 0.6 * 0.46 * width };
  return (
    <View style={styles.block}>
      <View style={[styles.header, { width }]}>
        <Label accessibilityRole="header" style={styles.title}>
          福利课程
        </Label>
        <PressArea hitSlop={reach(size(16))} onPress={() => goCourseWelfare('fl')}>
          <Label style={styles.more}>{'查看更多>>>'}</Label>
        </PressArea>
      </View>
      {courseWelfareList.length > 0 ? (
        <ScrollView
          contentContainerStyle={styles.cards}
          horizontal
          showsHorizontalScrollIndicator={false}
          style={{ width, height: card.height }}
        >
          {courseWelfareList.map((course) => (
            <PressArea key={course.id} onPress={() => goCommodityDetails(course)} style={[styles.card, card]}>
              <Image
                resizeMode="stretch"
                source={{ uri: picture('/rn/app/course/welfare.png') }}
                style={StyleSheet.absoluteFill}
              />
              <Label numberOfLines={1} style={styles.name}>
                {course.name}
              </Label>
              <Label numberOfLines={1} style={styles.keywords}>
                {course.keywords}
              </Label>
              <View style={styles.foot}>
                <Image
                  source={{ uri: picture('/rn/app/course/welfareMark.png') }}
                  style={{ width: 0.32 * card.width, height: 0.32 * 0.27 * card.width }}
                />
                <Label style={styles.price}>¥{course.price}</Label>
              </View>
            </PressArea>
          ))}
        </ScrollView>
      ) : (
        <Image source={{ uri: picture('/rn/app/course/welfareEmpty.png') }} style={{ width, height: 0.3 * width }} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    marginTop: size(12),
    paddingVertical: size(10),
    gap: size(10),
    backgroundColor: colors.card,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: font(18), color: colors.text },
  more: { fontSize: font(12), color: colors.textFaint },
  cards: { gap: 15 },
  card: { padding: '3%', justifyContent: 'space-evenly', borderRadius: 10, overflow: 'hidden' },
  name: { fontSize: font(14), color: '#FFFFFF' },
  keywords: { fontSize: font(12), color: '#FFFFFF' },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  price: { fontSize: font(18), color: '#FFFFFF' },
});
