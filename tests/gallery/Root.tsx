import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { OverlayLayer } from '../../components/shell/OverlayLayer';
import { ToastLayer } from '../../components/shell/ToastLayer';
import { RouteContext } from '../../core/navigation';
import { appStore } from '../../core/store';
import { pages } from './pages';

export type GalleryPages = Record<string, () => ReactNode>;

/** Shows one page of components, `?show=<name>`, or the list of pages. */
export function Root() {
  const [name, setName] = useState(new URLSearchParams(location.search).get('show'));
  const [found, setFound] = useState<GalleryPages>();
  useEffect(() => void pages().then(setFound), []);
  const Page = name ? found?.[name] : undefined;
  return (
    <Provider store={appStore.getStore()}>
      <SafeAreaProvider>
        <RouteContext value={appStore.getStore().getState().router.routes[0] ?? { key: '', routeName: 'HomeView' }}>
          <View style={styles.all}>
            {Page ? (
              <Page />
            ) : (
              <ScrollView>
                {Object.keys(found ?? {}).map((page) => (
                  <Pressable key={page} onPress={() => setName(page)} style={styles.row}>
                    <Text>{page}</Text>
                  </Pressable>
                ))}
              </ScrollView>
            )}
          </View>
          <OverlayLayer />
          <ToastLayer />
        </RouteContext>
      </SafeAreaProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 }, row: { padding: 12 } });
