/*
 * Covers a lesson's picture with a countdown, which gives way to a play button once the start is
 * reached. The time left is worked out anew from the clock at each drawing, so nothing has to be
 * counted down or stored. What playing means is left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { font, size } from '../../../../components/theme';
import { second, useNow } from '../../../../components/useNow';
import { getTimeStamp, splitLearnTime, twoDigits } from '../../../../core/dates';
import type { PublicLesson } from '../../../../services/publicLessons';

const dayInSeconds = 24 * 3600;

/** "02天 03: 04: 05" */
function timeLeft(seconds: number) {
  // For 183845 seconds, 2 days take 172800; the remaining 11045 are split into 3 hours, 4 minutes
  // and 5 seconds.
  const { h, m, s } = splitLearnTime(seconds % dayInSeconds);
  return `${twoDigits(Math.floor(seconds / dayInSeconds))}天 ${h}: ${m}: ${s}`;
}

interface PublicCountdownProps {
  lesson: Pick<PublicLesson, 'start_time'>;
  playBtnClick: () => void;
}

/** Lies over a lesson's picture: the time until it starts, and from then on a play button. */
export function PublicCountdown({ lesson: { start_time }, playBtnClick }: PublicCountdownProps) {
  const start = getTimeStamp(start_time ?? '');
  // Rounded up, so that the last part of a second still counts as 1 and the play button doesn't
  // come early.
  const left = Math.ceil((start - useNow(second, start)) / second);
  // Without a readable start nothing is drawn. NaN isn't greater than 0, so the play button would
  // show otherwise.
  if (Number.isNaN(left)) return null;
  if (left > 0)
    return (
      <View style={[styles.place, styles.low]}>
        <Label style={styles.pill}>{`直播倒计时：${timeLeft(left)}`}</Label>
      </View>
    );
  return (
    <PressArea accessibilityLabel="播放" onPress={playBtnClick} style={[styles.place, styles.dim]}>
      <IconFont color="#FFFFFF" name="san-bofang" size={40} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  /** The picture stays to be seen. */
  low: { justifyContent: 'flex-end', paddingBottom: size(16) },
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  pill: {
    paddingHorizontal: size(16),
    lineHeight: size(32),
    borderRadius: size(16),
    overflow: 'hidden',
    fontSize: font(14),
    color: '#FFFFFF',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
