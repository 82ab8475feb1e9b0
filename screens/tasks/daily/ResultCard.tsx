import { type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type HostInstance, Image, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { picture } from '../../../core/settings';
import type { PracticeResult } from '../../../services/daily';
import type { Count } from '../../../services/records';

/** How long, in ms, the card waits for the student's own picture before it takes the school's, and how long for all. */
const [patience, longest] = [3000, 6000];

interface ResultCardProps {
  result: PracticeResult;
  ref: Ref<HostInstance>;
  /** Called once, when the card's pictures have come, or won't. */
  onDrawn: () => void;
}

/** A day's result, to be shown to friends. */
export function ResultCard({ result: { date, clock_in_data: student, test_data }, ref, onDrawn }: ResultCardProps) {
  const settled = useRef(new Set<string>());
  function settle(name: string) {
    if (settled.current.size === 2) return;
    settled.current.add(name);
    if (settled.current.size === 2) onDrawn();
  }
  const [hasOwn, setHasOwn] = useState(!!student?.image_icon);
  const giveUpOwn = useEffectEvent(() => settled.current.has('avatar') || setHasOwn(false));
  const giveUp = useEffectEvent(() => ['background', 'avatar'].forEach(settle));
  useEffect(() => {
    const timers = [setTimeout(() => giveUpOwn(), patience), setTimeout(() => giveUp(), longest)];
    return () => timers.forEach(clearTimeout);
  }, []);
  return (
    <View collapsable={false} ref={ref} style={styles.card}>
      <Image
        fadeDuration={0}
        onLoadEnd={() => settle('background')}
        resizeMode="stretch"
        source={{ uri: picture('/rn/app/dailyPractice/card.png') }}
        style={styles.background}
      />
      <Label style={styles.date}>{date}</Label>
      <Days count={student?.max_continuity_count} name="连续签到" />
      <Days count={student?.clock_in_count} name="累计签到" />
      <View style={styles.student}>
        {hasOwn ? (
          <Image
            fadeDuration={0}
            key="own"
            onError={() => setHasOwn(false)}
            onLoad={() => settle('avatar')}
            source={{ uri: student?.image_icon ?? '' }}
            style={styles.avatar}
          />
        ) : (
          <Image
            fadeDuration={0}
            key="default"
            onLoadEnd={() => settle('avatar')}
            source={{ uri: picture('/tvl_we_app/teacher/33.jpg') }}
            style={styles.avatar}
          />
        )}
        <View style={styles.who}>
          <Label numberOfLines={1} style={styles.name}>
            {student?.user_nicename || '默认用户'}
          </Label>
          <Label style={styles.text}>我正在参与Tarvel每日一练~</Label>
        </View>
      </View>
      <View style={styles.figures}>
        <Figure name="做题量" value={test_data?.done_count ?? 0} />
        <Figure name="做题时间" value={test_data?.use_time ?? 0} />
        <Figure name="正确率" value={`${test_data?.right_rate ?? 0}%`} />
      </View>
    </View>
  );
}

const Days = ({ name, count = 0 }: { name: string; count?: Count }) => (
  <Label style={styles.days}>
    {name}
    <Label style={styles.count}> {count} </Label>天
  </Label>
);

const Figure = ({ name, value }: { name: string; value: Count }) => (
  <View style={styles.figure}>
    <Label style={styles.text}>{name}</Label>
    <Label style={styles.value}>{value}</Label>
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: size(343),
    height: size(555),
    padding: size(20),
    borderRadius: size(12),
    backgroundColor: colors.card,
    overflow: 'hidden',
  },
  background: { position: 'absolute', top: 0, left: 0, width: size(343), height: size(555) },
  date: { marginBottom: size(8), fontSize: font(14), color: '#88909B', textAlign: 'right' },
  days: { marginTop: size(10), fontSize: font(18), color: colors.text },
  count: { fontSize: font(24), fontWeight: 'bold', color: colors.brand },
  student: { marginTop: 'auto', flexDirection: 'row', alignItems: 'center', gap: size(12) },
  avatar: { width: size(54), height: size(54), borderRadius: size(27) },
  who: { flex: 1, gap: size(6) },
  name: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  text: { fontSize: font(12), color: colors.textFaint },
  figures: { marginTop: size(20), flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center', gap: size(6) },
  value: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
});
