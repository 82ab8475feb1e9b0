import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { named } from '../named';
import { colors } from '../theme';
import { useSaid } from '../useSaid';
import { patience } from '../useWaitingSign';

interface SpinnerProps extends Pick<ActivityIndicatorProps, 'color' | 'size' | 'style'> {
  /** What the student has asked for and waits for, such as "正在提交": it is also read out. */
  says?: string;
}

/** Turns, without a text beside it, while something is on its way. */
export function Spinner({ says, color = colors.brand, ...look }: SpinnerProps) {
  useSaid(says, patience);
  return <ActivityIndicator color={color} {...named(says ?? '正在加载...')} {...look} />;
}
