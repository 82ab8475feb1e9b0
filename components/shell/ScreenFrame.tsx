import { Component, type ComponentType, type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type Route, RouteContext, type RouteName } from '../../core/navigation';
import { network } from '../../platform/network';
import { loadSharedScript } from '../../platform/sharedScript';
import { AfterAMoment } from '../loading/AfterAMoment';
import { FailedPage } from '../loading/FailedPage';
import { loadedLater } from '../loading/loadedLater';
import { Spinner } from '../loading/Spinner';
import { colors, font } from '../theme';
import { PageWriter } from '../writing/PageWriter';
import type { RouteRecord } from './routeRecord';
import { StackHeader } from './StackHeader';

interface WaitingProps {
  /** The header, where the screen draws its own. */
  spare?: ReactNode;
}

const screens = new Map<RouteName, ComponentType<WaitingProps>>();

/** The screen of a route, loaded when it is first drawn and kept from then on. */
function screenOf(name: RouteName, load: NonNullable<RouteRecord['load']>) {
  const known = screens.get(name);
  if (known) return known;
  const screen = loadedLater<WaitingProps>(async () => {
    await loadSharedScript();
    return load();
  }, Waiting);
  screens.set(name, screen);
  return screen;
}

const titleOf = ({ title }: RouteRecord, route: Route) =>
  typeof title === 'function' ? title(route.params ?? {}) : title;

/**
 * A route's screen with its header. The header stands while the screen loads and when it has failed, so that
 * every screen can be left.
 */
export function ScreenFrame({ route, record = {}, isTab }: { route: Route; record?: RouteRecord; isTab?: boolean }) {
  const { bottom } = useSafeAreaInsets();
  const title = titleOf(record, route);
  const ownHeader = record.header === 'own';
  const { background: backgroundColor = colors.page } = record;
  const spare = ownHeader && !isTab && <StackHeader title={title} />;
  const draw = () => {
    const Screen = record.load ? screenOf(route.routeName, record.load) : record.screen;
    return Screen && <Screen spare={spare} />;
  };
  const screen = (
    <PageWriter>
      <Guard draw={draw} spare={spare} />
    </PageWriter>
  );
  return (
    <RouteContext value={route}>
      <View style={[styles.frame, { paddingBottom: isTab || record.foot ? 0 : bottom, backgroundColor }]}>
        {ownHeader || isTab ? (
          screen
        ) : (
          <>
            <StackHeader centred={record.header === 'centred'} title={title} />
            {/* What a page lays over all of itself leaves the header free. */}
            <View style={styles.body}>{screen}</View>
          </>
        )}
      </View>
    </RouteContext>
  );
}

const Waiting = ({ spare }: WaitingProps) => (
  <>
    {spare}
    <View style={styles.centre}>
      <AfterAMoment>
        <Spinner says="正在加载..." />
      </AfterAMoment>
    </View>
  </>
);

/** In a browser the script of a page may not have come: once the network is back, it is tried again by itself. */
function FailedScreen({ onRetry }: { onRetry: () => void }) {
  useEffect(() => network.onReturn(onRetry), [onRetry]);
  return <FailedPage onRetry={onRetry} />;
}

/** Shows a page that can be left, and tried again, in place of a screen that failed. */
class Guard extends Component<{ spare: ReactNode; draw(): ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  retry = () => this.setState({ failed: false });

  override render() {
    const { spare, draw } = this.props;
    if (!this.state.failed) return draw();
    return (
      <>
        {spare}
        <FailedScreen onRetry={this.retry} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  body: { flex: 1 },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  note: { fontSize: font(12), color: colors.textFaint },
});
