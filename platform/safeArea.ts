import { initialWindowMetrics } from 'react-native-safe-area-context';

/** The edges that the phone keeps for itself, known before the first drawing, which would wait for them otherwise. */
export const startMetrics = initialWindowMetrics;
