import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { RootNavigator } from '../components/shell/RootNavigator';
import { appStore } from '../core/store';
import { startRoot } from './launch/startRoot';
import { routes } from './routes';
import { tabs } from './tabs';

/** The whole client inside its store. */
export function Root() {
  useEffect(startRoot, []);
  return (
    <Provider store={appStore.getStore()}>
      <SafeAreaProvider>
        <RootNavigator routes={routes} tabs={tabs} />
      </SafeAreaProvider>
    </Provider>
  );
}
