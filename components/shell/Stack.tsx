import { StyleSheet } from 'react-native';
import { ScreenStack, ScreenStackItem } from 'react-native-screens';
import { back } from '../../core/navigation';
import { dispatch } from '../../core/store';
import type { StackProps } from './stackProps';

/** Every open route as a screen of the phone's own stack, with its transitions and the iPhone's swipe back. */
export function Stack({ routes, canSwipeBack, draw }: StackProps) {
  return (
    <ScreenStack style={styles.stack}>
      {routes.map((route, place) => (
        <ScreenStackItem
          activityState={2}
          gestureEnabled={place > 0 && canSwipeBack(route)}
          headerConfig={{ hidden: true }}
          key={route.key}
          onDismissed={() => dispatch(back(route.key))}
          screenId={route.key}
          style={StyleSheet.absoluteFill}
        >
          {draw(route)}
        </ScreenStackItem>
      ))}
    </ScreenStack>
  );
}

const styles = StyleSheet.create({ stack: { flex: 1 } });
