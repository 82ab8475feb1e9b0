import { useEffect, useRef, useState } from 'react';
import { PillButton } from '../PillButton';

interface FormButtonProps {
  text: string;
  /** While it was sent, or once it was saved. */
  isLocked: boolean;
  onPress: () => unknown;
}

/** The button of a form; after each press it rests for two seconds. */
export function FormButton({ text, isLocked, onPress }: FormButtonProps) {
  const [isResting, setResting] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  function press() {
    setResting(true);
    timer.current = setTimeout(() => setResting(false), 2000);
    onPress();
  }
  return <PillButton disabled={isLocked || isResting} onPress={press} text={text} />;
}
