import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';
import { back } from '../../core/navigation';
import { dispatch } from '../../core/store';

interface LoginPageProps {
  title: ReactNode;
  /** False: there is no way back but signing in. */
  hasBack?: boolean;
  children: ReactNode;
  /** At the foot of the page. */
  foot: ReactNode;
}

/** The frame of the three sign-in pages. */
export function LoginPage({ title, hasBack = true, children, foot }: LoginPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <Image
        resizeMode="stretch"
        source={require('../../app/assets/images/loginGroup/loginBg.png')}
        style={styles.picture}
      />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={[styles.content, { paddingTop: top, paddingBottom: bottom + size(12) }]}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.head}>{hasBack && <BackArrow />}</View>
        {typeof title === 'string' ? <PageTitle text={title} /> : title}
        <View style={styles.body}>{children}</View>
        {foot}
      </ScrollView>
    </View>
  );
}

export const BackArrow = () => (
  <PressArea accessibilityLabel="返回" onPress={() => dispatch(back())} style={styles.back}>
    <Image source={require('../../app/assets/images/loginGroup/navBackLogo.png')} style={styles.arrow} />
  </PressArea>
);

export const PageTitle = ({ text }: { text: string }) => (
  <Label accessibilityRole="header" style={styles.title}>
    {text}
  </Label>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.card },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  content: { flexGrow: 1, paddingHorizontal: size(32) },
  head: { height: 44, marginLeft: size(-26) },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 9, height: 16 },
  title: { marginTop: size(36), fontSize: font(24), fontWeight: 'bold', color: colors.text },
  body: { flexGrow: 1, marginTop: size(36) },
});
