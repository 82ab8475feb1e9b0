/*
 * Draws the web page that the route's params name, below a header, and holds the phone upright
 * until the page asks otherwise. The phone's back button reports the watch time before the page is
 * left.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StackHeader } from '../../../components/shell/StackHeader';
import { useTurning } from '../../../components/shell/turning';
import { colors } from '../../../components/theme';
import { Webview } from '../../../components/Webview';
import { useBackButton, useParams } from '../../../core/navigation';
import { lockPortrait } from '../../../platform/orientation';
import { listenTo } from './pageMessages';
import { useWatchEnd } from './useWatchEnd';

/** An agreement, a chat, an advert's page: whatever isn't a lesson, below a header. */
export function PlainPage() {
  const page = useParams<'webview'>();
  const { bottom: paddingBottom } = useSafeAreaInsets();
  const countEnd = useWatchEnd(page);
  // Returning false leaves the step back itself to the navigation; the handler only adds the
  // report.
  useBackButton(() => {
    countEnd();
    return false;
  });
  // `listenTo` gets no services below, so this page can turn the phone and ask for nothing else.
  const turn = useTurning(lockPortrait);
  return (
    <View style={[styles.page, { paddingBottom }]}>
      <StackHeader centred title={page.type === 'shop' ? 'Tarvel商城' : page.routeName} />
      <Webview handleMessage={listenTo(turn)} path={page.path} type={page.type} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
