import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { StudentHead } from '../../../components/report/StudentHead';
import { colors, font, size } from '../../../components/theme';
import { currencyDate, filterDay } from '../../../core/dates';
import { useSelector } from '../../../core/store';

interface TaskReportPageProps {
  /** The hosted picture at the top, and its height. */
  background: string;
  height: number;
  /** The blanks between today's date and its weekday. */
  blanks: number;
  /** Stands before the motto. */
  mark: ReactNode;
  children: ReactNode;
}

/** What came of a student's tasks, on a card that reaches up into the page's head. */
export function TaskReportPage({ background, height, blanks, mark, children }: TaskReportPageProps) {
  const user = useSelector((state) => state.app.user);
  const [today] = useState(Date.now);
  return (
    <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      <StudentHead
        avatar={user.image_icon}
        background={background}
        date={currencyDate(today, 9) + '\u00A0'.repeat(blanks) + filterDay(today)}
        name={user.user_nicename}
        style={[styles.head, { height: size(height) }]}
      >
        <View style={styles.motto}>
          {mark}
          <Label style={styles.mottoText}>学而时习之，不亦说乎。</Label>
        </View>
      </StudentHead>
      <View style={styles.card}>{children}</View>
    </ScrollView>
  );
}

const overlap = size(50);

const styles = StyleSheet.create({
  page: { paddingBottom: size(24) },
  head: { paddingBottom: overlap, justifyContent: 'space-evenly' },
  motto: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  mottoText: { fontSize: font(13), color: '#FFFFFF' },
  card: {
    marginTop: -overlap,
    marginHorizontal: size(15),
    padding: size(20),
    gap: size(20),
    borderRadius: 8,
    backgroundColor: colors.card,
  },
});
