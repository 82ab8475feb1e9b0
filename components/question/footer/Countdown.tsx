import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clockText } from '../../../core/dates';
import { dispatch } from '../../../core/store';
import type { TikuState } from '../../../models/tiku/state';
import { IconFont } from '../../IconFont';
import { Label } from '../../Label';
import { colors, font, size } from '../../theme';

/** The last half hour, its first minute included. */
const isLate = (secondsLeft: number) => secondsLeft < 31 * 60;

export interface CountdownProps {
  /** The time allowed; with 0 the clock counts up and never ends the test. */
  minutes: number;
  /** The student is being asked whether to hand in. */
  isPaused: boolean;
}

const tell = (payload: Partial<TikuState>) => dispatch({ type: 'tiku/updateState', payload });

/**
 * A test's clock. It counts its ticks, tells the store when the time is used up (`testTime`), and when it is paused how
 * much was used. `testTime` never outlives the clock.
 */
export function Countdown({ minutes, isPaused }: CountdownProps) {
  const totalTime = 60 * minutes;
  const counter = useRef(totalTime);
  const [shown, setShown] = useState<number>();

  useEffect(() => () => tell({ testTime: true }), []);

  useEffect(() => {
    if (isPaused) {
      const remainingTime = counter.current;
      tell({ testTimeState: { totalTime, remainingTime, takeTime: totalTime - remainingTime } });
      return;
    }
    const timer = setInterval(() => {
      if (totalTime && counter.current <= 1) {
        clearInterval(timer);
        setShown(0);
        tell({ testTime: false });
        return;
      }
      setShown(counter.current);
      counter.current += totalTime ? -1 : 1;
    }, 1000);
    return () => clearInterval(timer);
  }, [isPaused, totalTime]);

  const isRed = !!totalTime && shown !== undefined && isLate(shown);
  return (
    <View accessibilityRole="timer" style={styles.clock}>
      <IconFont color={isRed ? colors.orange : colors.textSoft} name="gufentubiao_shijian" size={16} />
      <Label style={[styles.time, isRed && { color: colors.orange }]}>{clockText(shown ?? 0)}</Label>
    </View>
  );
}

const styles = StyleSheet.create({
  clock: { flexDirection: 'row', alignItems: 'center', gap: size(5), paddingHorizontal: size(8) },
  time: { fontSize: font(14), color: colors.brand, fontVariant: ['tabular-nums'] },
});
