import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { IconFont } from '../../components/IconFont';
import { Label } from '../../components/Label';
import { AfterAMoment } from '../../components/loading/AfterAMoment';
import { Spinner } from '../../components/loading/Spinner';
import type { Loaded } from '../../components/loading/useLoaded';
import { PressArea, reach } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';
import { currencyDate } from '../../core/dates';
import { monthAfter, weeksOf } from './months';

/** How a day looks. */
export interface DayMark {
  cell?: ViewStyle;
  number?: TextStyle;
  /** The colour of a dot under the number. */
  dot?: string;
  isChosen?: boolean;
}

export const chosenMark = (color: string): DayMark => ({
  isChosen: true,
  cell: { backgroundColor: color },
  number: { color: colors.card },
});

interface Meaning {
  color: string;
  text: string;
}

/** Days before it can't be pressed. */
const earliest = '2019-08-01';

interface MonthCalendarProps {
  /** The first day of the month shown; all days are texts YYYY-MM-DD. */
  month: string;
  marks?: Record<string, DayMark | undefined>;
  /** What the marks' colours mean, beneath the calendar. */
  legend: readonly Meaning[];
  titleOf?(year: string, month: string): string;
  /** From Sunday on. */
  weekdays?: readonly string[];
  /** What the marks come from: says below the month that it loads, or offers to try again. */
  loaded?: Loaded<unknown>;
  /** Gets the month's first day. */
  onMonthPress(month: string): void;
  onDayPress(day: string): void;
}

const yearAndMonth = (year: string, number: string) => `${year}.${number}`;

/** A month with a mark for each day. Who shows it says which month and which marks. */
export function MonthCalendar({
  month,
  marks = {},
  legend,
  titleOf = yearAndMonth,
  weekdays = ['日', '一', '二', '三', '四', '五', '六'],
  loaded,
  onMonthPress,
  onDayPress,
}: MonthCalendarProps) {
  const [year = '', number = ''] = month.split('-');
  return (
    <View>
      <View style={styles.head}>
        <Arrow icon="tongyong-fanhui" label="上个月" onPress={() => onMonthPress(monthAfter(month, -1))} />
        <Label accessibilityRole="header" style={styles.title}>
          {titleOf(year, number)}
        </Label>
        <Arrow icon="san-jinru" label="下个月" onPress={() => onMonthPress(monthAfter(month))} />
      </View>
      <View style={styles.week}>
        {weekdays.map((name) => (
          <Label key={name} style={styles.weekday}>
            {name}
          </Label>
        ))}
      </View>
      {weeksOf(month).map((days, week) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a week is its place.
        <View key={week} style={styles.week}>
          {days.map((day, weekday) =>
            day ? (
              <Day
                day={day}
                isOff={day < earliest}
                key={day}
                mark={marks[day]}
                name={nameOf(day, marks[day], legend)}
                onPress={() => onDayPress(day)}
              />
            ) : (
              // biome-ignore lint/suspicious/noArrayIndexKey: an empty day is its place.
              <View key={weekday} style={styles.day} />
            ),
          )}
        </View>
      ))}
      <View style={styles.foot}>
        <View style={styles.state}>{loaded && <MonthState {...loaded} />}</View>
        {legend.map(({ color, text }) => (
          <View key={text} style={styles.meaning}>
            <View style={[styles.colour, { backgroundColor: color }]} />
            <Label style={styles.weekdayText}>{text}</Label>
          </View>
        ))}
      </View>
    </View>
  );
}

/** Nothing once the month has come. */
function MonthState({ state, data, reload }: Loaded<unknown>) {
  if (data || state === 'loaded') return null;
  if (state === 'loading')
    return (
      <AfterAMoment>
        <Spinner />
      </AfterAMoment>
    );
  return (
    <PressArea hitSlop={reach(size(20))} onPress={reload} style={styles.meaning}>
      <Label style={styles.failed}>加载失败</Label>
      <Label style={styles.retry}>重试</Label>
    </PressArea>
  );
}

interface ArrowProps {
  icon: 'tongyong-fanhui' | 'san-jinru';
  label: string;
  onPress: () => void;
}

const Arrow = ({ icon, label, onPress }: ArrowProps) => (
  <PressArea accessibilityLabel={label} hitSlop={10} onPress={onPress} style={styles.arrow}>
    <IconFont color={colors.text} name={icon} size={12} />
  </PressArea>
);

/** The date, and what its colour means. */
function nameOf(day: string, { dot, cell, number }: DayMark = {}, legend: readonly Meaning[]) {
  const meaning = legend.find(({ color }) => [dot, cell?.backgroundColor, number?.color].includes(color));
  return meaning ? `${currencyDate(day, 0)}，${meaning.text}` : currencyDate(day, 0);
}

interface DayProps {
  day: string;
  name: string;
  mark?: DayMark;
  isOff: boolean;
  onPress: () => void;
}

const Day = ({ day, name, mark, isOff, onPress }: DayProps) => (
  <PressArea
    accessibilityLabel={name}
    aria-selected={mark?.isChosen}
    disabled={isOff}
    onPress={onPress}
    style={styles.day}
  >
    <View style={[styles.cell, mark?.cell]}>
      <Label style={[styles.number, isOff && styles.off, mark?.number]}>{Number(day.slice(8))}</Label>
    </View>
    <View style={[styles.dot, { backgroundColor: mark?.dot }]} />
  </PressArea>
);

const styles = StyleSheet.create({
  head: { height: size(44), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: font(14), color: colors.text },
  arrow: {
    width: size(24),
    height: size(24),
    marginHorizontal: size(12),
    borderRadius: size(4),
    backgroundColor: colors.page,
    alignItems: 'center',
    justifyContent: 'center',
  },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, paddingVertical: size(6), textAlign: 'center', fontSize: font(12), color: colors.text },
  weekdayText: { fontSize: font(12), color: colors.text },
  day: { flex: 1, height: size(42), alignItems: 'center', justifyContent: 'center' },
  cell: {
    width: size(30),
    height: size(30),
    borderRadius: size(15),
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { fontSize: font(14), color: colors.text },
  off: { color: colors.divider },
  dot: { position: 'absolute', bottom: size(3), width: size(5), height: size(5), borderRadius: size(2.5) },
  foot: { height: size(44), paddingHorizontal: size(12), flexDirection: 'row', alignItems: 'center', gap: size(16) },
  state: { flex: 1, alignItems: 'flex-start' },
  failed: { fontSize: font(12), color: colors.textFaint },
  retry: { fontSize: font(14), color: colors.brand },
  meaning: { flexDirection: 'row', alignItems: 'center', gap: size(6) },
  colour: { width: size(8), height: size(8), borderRadius: size(4) },
});
