import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenStack, ScreenStackItem } from 'react-native-screens';
import { back } from '../../core/navigation';
import { useObservable } from '../../core/observable';
import { dispatch } from '../../core/store';
import { os } from '../../platform/os';
import { hiddenBar } from './hiddenBar';
import type { StackProps } from './stackProps';

/** Every open route as a screen of the phone's own stack, with its transitions and the iPhone's swipe back. */
export function Stack({ routes, canSwipeBack, draw }: StackProps) {
  const { bottom } = useSafeAreaInsets();
  const isBarHidden = useObservable(hiddenBar);
  return (
    <ScreenStack style={styles.all}>
      {routes.map((route, place) => (
        <ScreenStackItem
          activityState={2}
          gestureEnabled={place > 0 && !isBarHidden && canSwipeBack(route)}
          headerConfig={{ hidden: true }}
          key={route.key}
          // Android's buttons would lie over those of a video.
          navigationBarHidden={isBarHidden}
          onDismissed={() => dispatch(back(route.key))}
          screenId={route.key}
          statusBarHidden={isBarHidden}
          style={StyleSheet.absoluteFill}
        >
          {/* Android draws the client behind its bars, and then its keyboard too lies over what is there. */}
          <KeyboardAvoidingView
            behavior="padding"
            enabled={os === 'android'}
            // The screen keeps this much free already.
            keyboardVerticalOffset={-bottom}
            style={styles.all}
          >
            {draw(route)}
          </KeyboardAvoidingView>
        </ScreenStackItem>
      ))}
    </ScreenStack>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
