import { StatusBar, StyleSheet, View } from 'react-native';
import type { Route } from '../../core/navigation';
import { useSelector } from '../../core/store';
import { SavingPictures } from '../adverts/SavingPictures';
import { OverlayLayer } from './OverlayLayer';
import { canSwipeBack, type RouteTable } from './routeRecord';
import { ScreenFrame } from './ScreenFrame';
import { SignInEndDialog } from './SignInEndDialog';
import { Stack } from './Stack';
import { Tabs, type TabTable } from './Tabs';
import { ToastLayer } from './ToastLayer';
import { useBackRule } from './useBackRule';
import { usePageViews } from './usePageViews';

/** Draws the navigation state: the open routes one above the other, and what lies over all of them. */
export function RootNavigator({ routes, tabs }: { routes: RouteTable; tabs: TabTable }) {
  const open = useSelector((state) => state.router.routes);
  useBackRule();
  usePageViews();
  const draw = (route: Route) =>
    route.routeName === 'HomeNavigator' ? (
      <Tabs home={route} routes={routes} tabs={tabs} />
    ) : (
      <ScreenFrame record={routes[route.routeName]} route={route} />
    );
  return (
    <View style={styles.root}>
      {/* Android's are white otherwise, and so are most headers. */}
      <StatusBar barStyle="dark-content" />
      <Stack
        canSwipeBack={({ routeName, params }) => canSwipeBack(routes[routeName], params)}
        draw={draw}
        routes={open}
      />
      <SavingPictures />
      <OverlayLayer />
      <SignInEndDialog />
      <ToastLayer />
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
