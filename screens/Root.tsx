import { useEffect, useLayoutEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { RootNavigator } from '../components/shell/RootNavigator';
import { appStore } from '../core/store';
import { startMetrics } from '../platform/safeArea';
import { keepAnonymousId, startRoot } from './launch/startRoot';
import { routes } from './routes';
import { tabs } from './tabs';

/** The whole client inside its store. */
export function Root() {
  // Before the launch screen takes its first steps.
  useLayoutEffect(keepAnonymousId, []);
  useEffect(startRoot, []);
  return (
    <Provider store={appStore.getStore()}>
      <SafeAreaProvider initialMetrics={startMetrics}>
        <RootNavigator routes={routes} tabs={tabs} />
      </SafeAreaProvider>
    </Provider>
  );
}
