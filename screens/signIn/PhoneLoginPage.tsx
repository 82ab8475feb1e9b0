import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardButton } from '../../components/dialogs/CardButton';
import { size } from '../../components/theme';
import { Agreement } from './Agreement';
import type { AppleWay } from './apple';
import { withConsent } from './consentGate';
import { LoginPage } from './LoginPage';
import { BackToWeChat, OtherWays, useHasWeChat } from './OtherWays';
import { useOneAtATime } from './useOneAtATime';

interface PhoneLoginPageProps {
  title: string;
  hasBack?: boolean;
  /** The phone number and what proves it. */
  fields: ReactNode;
  /** Leads to the other page of this kind. */
  link: ReactNode;
  signIn: () => Promise<unknown>;
  apple: AppleWay;
  /** Under the button. */
  children?: ReactNode;
}

/** The frame of the two sign-ins by phone number. */
export function PhoneLoginPage({ title, hasBack, fields, link, signIn, apple, children }: PhoneLoginPageProps) {
  const [isTicked, setIsTicked] = useState(false);
  const hasWeChat = useHasWeChat();
  const start = useOneAtATime();
  return (
    <LoginPage foot={<Agreement isTicked={isTicked} onTick={setIsTicked} />} hasBack={hasBack} title={title}>
      <View style={styles.fields}>{fields}</View>
      <View style={styles.link}>{link}</View>
      <CardButton
        fontSize={16}
        height={48}
        onPress={() => withConsent(isTicked, () => void start(signIn))}
        text="登录"
      />
      {children}
      {hasWeChat && (
        <OtherWays apple={apple} isTicked={isTicked}>
          <BackToWeChat hasBack={hasBack} />
        </OtherWays>
      )}
    </LoginPage>
  );
}

const styles = StyleSheet.create({
  fields: { gap: size(16) },
  link: { flexDirection: 'row', justifyContent: 'flex-end', marginVertical: size(8) },
});
