import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigate, type Route, type TabName, tabNames } from '../../core/navigation';
import { dispatch } from '../../core/store';
import { outOfReach } from '../../platform/outOfReach';
import { loadSharedScript } from '../../platform/sharedScript';
import { Label } from '../Label';
import { colors } from '../theme';
import type { RouteTable, TabRecord } from './routeRecord';
import { ScreenFrame } from './ScreenFrame';

export type TabTable = Record<TabName, TabRecord>;

/** How long the first tab has the phone and its network to itself, in ms. */
const rest = 1500;

/** A tab's screen may have taken over what a press on its tab does. */
function pressTab({ routeName, params }: Route) {
  const press = params?.navigatePress;
  if (typeof press === 'function') press();
  else dispatch(navigate(routeName as TabName));
}

/** Loads the other tabs while the student looks at the first. */
async function readAhead(routes: RouteTable) {
  await loadSharedScript();
  await Promise.all(tabNames.map((name) => routes[name]?.load?.()));
}

/** The tab bar with its screens: each is drawn when first shown, and kept. */
export function Tabs({ home, routes, tabs }: { home: Route; routes: RouteTable; tabs: TabTable }) {
  const { bottom } = useSafeAreaInsets();
  const list = home.routes ?? [];
  const front = list[home.index ?? 0];
  const [shown, setShown] = useState<string[]>([]);
  if (front && !shown.includes(front.key)) setShown([...shown, front.key]);
  useEffect(() => {
    const timer = setTimeout(() => readAhead(routes).catch(console.log), rest);
    return () => clearTimeout(timer);
  }, [routes]);
  return (
    <View style={styles.all}>
      <View style={styles.all}>
        {list
          .filter((tab) => shown.includes(tab.key))
          .map((tab) => (
            <View
              {...outOfReach(tab !== front)}
              key={tab.key}
              style={[StyleSheet.absoluteFill, tab !== front && styles.covered]}
            >
              <ScreenFrame
                isTab
                record={routes[tab.routeName] ?? { title: tabs[tab.routeName as TabName].label }}
                route={tab}
              />
            </View>
          ))}
      </View>
      <View accessibilityRole="tablist" style={[styles.bar, { paddingBottom: bottom, height: 50 + bottom }]}>
        {list.map((tab) => {
          const { label, icons } = tabs[tab.routeName as TabName];
          const selected = tab === front;
          return (
            <Pressable
              accessibilityLabel={label}
              accessibilityRole="tab"
              aria-selected={selected}
              key={tab.key}
              onPress={() => pressTab(tab)}
              style={styles.tab}
            >
              <Image resizeMode="stretch" source={icons[selected ? 0 : 1]} style={styles.icon} />
              <Label style={styles.label}>{label}</Label>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  covered: { display: 'none' },
  bar: { flexDirection: 'row', backgroundColor: colors.card, borderTopWidth: 1, borderTopColor: colors.line },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 26, height: 26 },
  label: { fontSize: 12, color: colors.textFaintest },
});
