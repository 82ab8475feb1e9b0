import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, Easing, Image, ScrollView, StyleSheet, View } from 'react-native';
import { Gradient } from '../../../components/Gradient';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';
import { replace, useFront } from '../../../core/navigation';
import { picture } from '../../../core/settings';
import { dispatch } from '../../../core/store';
import { PredictionHeader } from './PredictionHeader';
import { stepsAt } from './prediction';

/** Counts to 100 while the student looks on, then opens the predicted score in its place. */
export function IntelligentScorePredictionView() {
  const isFront = useFront();
  const [ticks, setTicks] = useState(0);
  useEffect(() => {
    if (!isFront) return;
    const timer = setInterval(() => setTicks((before) => before + 1), 30);
    return () => clearInterval(timer);
  }, [isFront]);
  // So that the result is there at once.
  useEffect(() => void import('./IntelligentResultView').catch(console.log), []);
  const isOver = isFront && ticks > 100;
  useEffect(() => {
    if (isOver) dispatch(replace('IntelligentResultView'));
  }, [isOver]);

  const percentage = Math.min(ticks, 100);
  return (
    <Gradient colors={[colors.brand, '#5DD284']} style={styles.page}>
      <PredictionHeader backSize={18} title="考试分数预测" />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={styles.circle}>
          <Turning />
          <Label style={[styles.white, styles.percentage]}>{percentage}%</Label>
        </View>
        {stepsAt(percentage).map(({ text, isDone }) => (
          <View key={text} style={styles.step}>
            {isDone ? (
              <Image source={{ uri: picture('/rn/app/tiku/forecast/loading.png') }} style={styles.mark} />
            ) : (
              <ActivityIndicator color={colors.brand} size={size(18)} />
            )}
            <Label style={styles.stepText}>{text}</Label>
          </View>
        ))}
      </ScrollView>
    </Gradient>
  );
}

/** Goes from 0 to 1 over and over again. */
function useLoop(duration: number, easing: (time: number) => number) {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // In the browser a loop for the native driver ends after one round.
    const loop = Animated.loop(Animated.timing(value, { toValue: 1, duration, easing, useNativeDriver: false }));
    loop.start();
    return () => loop.stop();
  }, [value, duration, easing]);
  return value;
}

const pulse = Easing.inOut(Easing.ease);

/** A ring that turns around a disc that grows. */
function Turning() {
  const turn = useLoop(1000, Easing.linear);
  const growth = useLoop(5000, pulse);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <>
      <Animated.View style={[styles.disc, { transform: [{ scale: growth }] }]} />
      <Animated.Image
        source={{ uri: picture('/rn/app/tiku/forecast/forecast_rotate_icon.png') }}
        style={[styles.ring, { transform: [{ rotate }] }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  white: { color: '#FFFFFF' },
  content: { alignItems: 'center', paddingTop: size(30), paddingBottom: size(40) },
  circle: {
    width: size(220),
    height: size(220),
    marginBottom: size(24),
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: { position: 'absolute', width: size(220), height: size(220) },
  disc: {
    position: 'absolute',
    width: size(168),
    height: size(168),
    borderRadius: size(84),
    backgroundColor: '#3BD39F',
  },
  percentage: { fontSize: font(44), fontWeight: 'bold' },
  step: {
    width: size(300),
    height: size(44),
    marginTop: size(12),
    paddingHorizontal: size(16),
    gap: size(10),
    borderRadius: size(8),
    backgroundColor: colors.card,
    flexDirection: 'row',
    alignItems: 'center',
  },
  mark: { width: size(18), height: size(18) },
  stepText: { fontSize: font(14), color: colors.text },
});
