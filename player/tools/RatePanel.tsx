import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Mask } from '../../components/dialogs/Mask';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { colors } from '../../components/theme';

const rates = ['0.75x', '1.0x', '1.25x', '1.5x', '2.0x'];
export const usualRate = '1.0x';

interface RatePanelProps {
  currentRate: string;
  onChoose: (rate: string) => void;
  onClose: () => void;
}

/** Over a video in full screen: the speeds, in its right half. */
export function RatePanel({ currentRate, onChoose, onClose }: RatePanelProps) {
  const [away] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const slide = Animated.timing(away, { toValue: 0, duration: 1000, useNativeDriver: false });
    slide.start();
    return () => slide.stop();
  }, [away]);
  const right = away.interpolate({ inputRange: [0, 1], outputRange: ['0%', '-50%'] });
  return (
    <View style={styles.all}>
      <Mask onPress={onClose} />
      <Animated.View style={[styles.panel, { right }]}>
        {rates.map((rate) => (
          <PressArea
            accessibilityState={{ selected: rate === currentRate }}
            key={rate}
            onPress={() => onChoose(rate)}
            style={styles.row}
          >
            <Label style={[styles.text, rate === currentRate && styles.current]}>{rate}</Label>
          </PressArea>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  all: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: '50%',
    paddingVertical: 30,
    justifyContent: 'space-between',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  row: { height: 40, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, color: '#FFFFFF' },
  current: { color: colors.brand },
});
