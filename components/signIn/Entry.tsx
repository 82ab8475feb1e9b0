import { type ReactNode, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { IconFont } from '../IconFont';
import type { IconName } from '../iconNames';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';

interface Kind extends TextInputProps {
  /** What is taken out of a typed or pasted text. */
  foreign: RegExp;
  most: number;
}

const kinds = {
  phone: { foreign: /\D/g, most: 11, keyboardType: 'numeric', autoComplete: 'tel', placeholder: '请输入手机号' },
  code: {
    foreign: /\D/g,
    most: 6,
    keyboardType: 'numeric',
    autoComplete: 'sms-otp',
    textContentType: 'oneTimeCode',
    placeholder: '验证码',
  },
  password: { foreign: /[^A-Za-z\d]/g, most: 12, secureTextEntry: true, placeholder: '请输入密码' },
} satisfies Record<string, Kind>;

export interface InputProps extends Omit<TextInputProps, 'onChange' | 'onChangeText' | 'maxLength' | 'value'> {
  kind: keyof typeof kinds;
  value: string;
  onChange: (text: string) => void;
  most?: number;
}

/** A text input that keeps only what can belong there. The length counts after that, so a pasted number stays whole. */
export function Input({ kind, value, onChange, most = kinds[kind].most, style, ...rest }: InputProps) {
  const { foreign, most: _, ...ownProps }: Kind = kinds[kind];
  return (
    <TextInput
      accessibilityLabel={rest.placeholder ?? ownProps.placeholder}
      allowFontScaling={false}
      autoCapitalize="none"
      autoCorrect={false}
      placeholderTextColor={colors.textFaintest}
      {...ownProps}
      {...rest}
      onChangeText={(text) => onChange(text.replace(foreign, '').slice(0, most))}
      style={[styles.input, style]}
      value={value}
    />
  );
}

interface EntryProps extends InputProps {
  icon?: { name: IconName; size: number; color: string };
  /** At the right end. */
  children?: ReactNode;
  height?: number;
}

/** An input in a rounded light field. */
export const Entry = ({ icon, children, height = 40, ...input }: EntryProps) => (
  <View style={[styles.field, { height: size(height), borderRadius: size(height / 2) }]}>
    {icon && (
      <View style={styles.icon}>
        <IconFont {...icon} />
      </View>
    )}
    <Input {...input} />
    {children}
  </View>
);

/** The phone number on the pages whose fields have icons. */
export const PhoneEntry = (props: Pick<InputProps, 'value' | 'onChange'>) => (
  <Entry icon={{ name: 'lujing891', size: 16, color: colors.muted }} kind="phone" placeholder="手机号码" {...props} />
);

export interface Password {
  text: string;
  /** The password that was filled in, as long as the text holds any of it: it may be used, but not read. */
  remembered?: string;
}

const holdsSome = (text: string, remembered: string) => [...text].some((letter) => remembered.includes(letter));

interface PasswordEntryProps {
  value: Password;
  onChange: (password: Password) => void;
  height?: number;
}

/** A password with an eye that shows what was typed; what was filled in goes instead. */
export function PasswordEntry({ value: { text, remembered = '' }, onChange, height }: PasswordEntryProps) {
  const [shown, setShown] = useState(false);
  const isShown = shown && !remembered;
  const pressEye = () => {
    if (remembered) onChange({ text: '' });
    setShown(!isShown);
  };
  return (
    <Entry
      height={height}
      kind="password"
      onChange={(typed) => onChange({ text: typed, remembered: holdsSome(typed, remembered) ? remembered : '' })}
      secureTextEntry={!isShown}
      value={text}
    >
      <PressArea accessibilityLabel={isShown ? '隐藏密码' : '显示密码'} onPress={pressEye} style={styles.eye}>
        <IconFont color={colors.textFaint} name={isShown ? 'login-display' : 'login-hide'} size={18} />
      </PressArea>
    </Entry>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: size(16),
    backgroundColor: '#F9F9FB',
    overflow: 'hidden',
  },
  icon: { width: size(26) },
  input: { flex: 1, minWidth: 0, height: '100%', padding: 0, fontSize: font(14), color: colors.text },
  eye: { width: 48, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
