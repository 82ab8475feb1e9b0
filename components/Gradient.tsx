import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { colors } from './theme';

/** The client's gradient, from corner to corner. */
export const Gradient = (props: Partial<LinearGradientProps>) => (
  <LinearGradient colors={colors.gradient} end={{ x: 1, y: 1 }} start={{ x: 0, y: 0 }} {...props} />
);
