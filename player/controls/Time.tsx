import { StyleSheet } from 'react-native';
import { Label } from '../../components/Label';
import { timeText } from './timeText';

/** Seconds as a clock. */
export const Time = ({ time, theme }: { time: number; theme: string }) => (
  <Label style={[styles.time, { color: theme }]}>{timeText(time)}</Label>
);

const styles = StyleSheet.create({ time: { paddingVertical: 10, fontSize: 12, textAlign: 'center' } });
