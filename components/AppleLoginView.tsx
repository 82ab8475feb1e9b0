import { Pressable, StyleSheet } from 'react-native';
import { type AppleAccount, signInWithApple } from '../platform/appleSignIn';

interface AppleLoginViewProps {
  /** Gets the account once the user has signed in with Apple. */
  appleLoginPush?: (event: { nativeEvent: AppleAccount }) => void;
  /** Gets what the user will answer, as soon as he is asked. */
  onAsk?: (answer: Promise<AppleAccount | null>) => void;
}

/** Lies over the login screens' Apple picture and makes it a button. */
export function AppleLoginView({ appleLoginPush, onAsk }: AppleLoginViewProps) {
  async function signIn() {
    const answer = signInWithApple();
    onAsk?.(answer);
    const account = await answer;
    if (account) appleLoginPush?.({ nativeEvent: account });
  }
  return (
    <Pressable accessibilityLabel="苹果ID登录" accessibilityRole="button" onPress={signIn} style={styles.button} />
  );
}

const styles = StyleSheet.create({ button: { width: '100%', height: '100%' } });
