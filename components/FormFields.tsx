import { type ReactNode, useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { hideKeyboard } from '../platform/keyboard';
import { outOfReach } from '../platform/outOfReach';

interface FormFieldsProps {
  isSending: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What a student fills in. It rests while it is on its way: what he changed then would not go along. */
export function FormFields({ isSending, style, children }: FormFieldsProps) {
  useEffect(() => {
    // Where he still writes, he would go on.
    if (isSending) hideKeyboard();
  }, [isSending]);
  return (
    <View pointerEvents={isSending ? 'none' : 'auto'} style={style} {...outOfReach(isSending)}>
      {children}
    </View>
  );
}
