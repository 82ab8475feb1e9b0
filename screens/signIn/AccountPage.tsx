import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Label } from '../../components/Label';
import { OnPicture } from '../../components/OnPicture';
import { PressArea } from '../../components/PressArea';
import { CodeButton } from '../../components/signIn/CodeButton';
import type { codeSenders } from '../../components/signIn/codeSenders';
import { Entry, PhoneEntry } from '../../components/signIn/Entry';
import { useSmsCode } from '../../components/signIn/useSmsCode';
import { colors, font, size } from '../../components/theme';
import { BackArrow, PageTitle } from './LoginPage';
import { useOneAtATime } from './useOneAtATime';

/** What the account pages ask for. */
export interface AccountFields {
  phone: string;
  code: string;
  password: string;
}

export const noFields: AccountFields = { phone: '', code: '', password: '' };

interface AccountPageProps {
  title: string;
  fields: AccountFields;
  onChange: (fields: AccountFields) => void;
  sender: (typeof codeSenders)[keyof typeof codeSenders];
  /** Asked before a code may be sent. */
  mayAskCode?: () => boolean;
  button: string;
  onPress: () => Promise<unknown>;
  /** Under the password. */
  children?: ReactNode;
  /** Under the button. */
  foot?: ReactNode;
}

const lock = { name: 'lujing893', size: 14, color: colors.textFaint } as const;

/** Another password under the first. */
export const NewPassword = (props: { value: string; onChange: (text: string) => void; placeholder: string }) => (
  <Entry icon={lock} kind="password" {...props} />
);

/** The frame of the four pages that take a phone number, its SMS code and a new password. */
export function AccountPage({
  title,
  fields,
  onChange,
  sender,
  mayAskCode = () => true,
  button,
  onPress,
  children,
  foot,
}: AccountPageProps) {
  const { top } = useSafeAreaInsets();
  const sms = useSmsCode(fields.phone, sender);
  const start = useOneAtATime();
  const change = (name: keyof AccountFields) => (text: string) => onChange({ ...fields, [name]: text });
  const askCode = async () => {
    if (mayAskCode()) await sms.press();
  };
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.page}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.scroll}
    >
      <OnPicture
        source={require('../../app/assets/images/loginGroup/phoneLoginTop.png')}
        style={[styles.top, { paddingTop: top }]}
      >
        <BackArrow />
        <View style={styles.brand}>
          <Image source={require('../../app/assets/images/loginGroup/tvlLogo.png')} style={styles.logo} />
          <PageTitle text={title} />
        </View>
      </OnPicture>
      <View style={styles.fields}>
        <PhoneEntry onChange={change('phone')} value={fields.phone} />
        <Entry
          icon={{ name: 'lujing896', size: 14, color: colors.textFaint }}
          kind="code"
          onChange={change('code')}
          value={fields.code}
        >
          <CodeButton sms={{ ...sms, press: askCode }} />
        </Entry>
        <NewPassword onChange={change('password')} placeholder="6-12位字母和数字" value={fields.password} />
        {children}
      </View>
      <PressArea onPress={() => void start(onPress)} style={styles.button}>
        <OnPicture
          source={require('../../app/assets/images/loginGroup/rightLoginImage.png')}
          style={styles.buttonPicture}
        >
          <Label style={styles.buttonText}>{button}</Label>
        </OnPicture>
      </PressArea>
      {foot}
      {sms.check}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroll: { backgroundColor: colors.card },
  page: { flexGrow: 1, alignItems: 'center', paddingBottom: size(24) },
  top: { width: '100%', minHeight: size(211), paddingBottom: size(19) },
  brand: { alignItems: 'center', marginTop: size(24) },
  logo: { width: size(56), height: size(56), marginBottom: size(-20) },
  fields: { width: size(280), gap: size(16), marginTop: size(-7) },
  button: { marginTop: size(48) },
  buttonPicture: { width: size(280), height: size(55) },
  buttonText: {
    height: size(40),
    lineHeight: size(40),
    textAlign: 'center',
    fontSize: font(16),
    fontWeight: '300',
    color: '#FFFFFF',
  },
});
