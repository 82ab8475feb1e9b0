import type { Animated as Kit } from 'react-native';
// @ts-expect-error It is declared under the name above.
import Animated from 'react-native-web/dist/vendor/react-native/Animated/Animated';

const kit: typeof Kit = Animated;

const byScript = <T extends { useNativeDriver: boolean }>(config: T) => ({ ...config, useNativeDriver: false });

/** The bundler gives this to whoever animates: asked for a phone's driver, the browser's kit would warn that it has none. */
export default {
  ...kit,
  timing: (value, config) => kit.timing(value, byScript(config)),
  event: (mapping, config) => kit.event(mapping, config && byScript(config)),
} satisfies Partial<typeof Kit>;
