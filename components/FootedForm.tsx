import { type ReactNode, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { os } from '../platform/os';
import { FieldList } from './FieldList';

interface FootedFormProps {
  /** Of what scrolls. */
  style?: StyleProp<ViewStyle>;
  /** What sends the form. */
  foot: ReactNode;
  children: ReactNode;
}

/** A page's form, which scrolls above what sends it. On Android all pages make room for the keyboard, on an iPhone this does. */
export function FootedForm({ style, foot, children }: FootedFormProps) {
  const place = useRef<ViewInstance>(null);
  const [top, setTop] = useState(0);
  return (
    <View onLayout={() => place.current?.measureInWindow((_, y) => setTop(y))} ref={place} style={styles.all}>
      <KeyboardAvoidingView behavior="padding" enabled={os === 'ios'} keyboardVerticalOffset={top} style={styles.all}>
        <FieldList contentContainerStyle={style}>{children}</FieldList>
        {foot}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
