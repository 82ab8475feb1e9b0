import { StyleSheet, View } from 'react-native';
import type { Loaded } from '../../../../components/loading/useLoaded';
import { tellToWait } from '../../../../components/useWaitingSign';
import { useParams } from '../../../../core/navigation';
import { useSelector } from '../../../../core/store';
import { isSignedIn } from '../../../../models/app/rights';
import type { StageLessons } from '../../../../services/lessons';
import { useLessonActions } from '../LessonActions';
import { HeaderButton } from './HeaderButton';
import { openDownloads } from './openDownloads';
import { Subscription } from './Subscription';
import { SubscriptionTips } from './SubscriptionTips';

export const canSubscribe = (lessons?: StageLessons) => Number(lessons?.show_subscribe) === 1;

/** What the list's header has at its right: the subscription and the downloads. */
export function HeaderTools({ loaded }: { loaded: Loaded<StageLessons> }) {
  const { data: lessons, state, reload } = loaded;
  const { ensureSignedIn } = useLessonActions();
  const listparams = useParams<'Livelist'>();
  const userId = useSelector(({ app }) => (isSignedIn(app) ? app.user.id : undefined));
  const hasBell = canSubscribe(lessons);
  function download() {
    if (!ensureSignedIn()) return;
    if (!lessons && state === 'loading') tellToWait();
    else openDownloads(lessons, listparams);
  }
  return (
    <View style={styles.row}>
      {hasBell && <Subscription isSubscribed={Number(lessons?.subscribe_status) === 1} onChange={reload} />}
      <HeaderButton icon="xiazai1" name="下载" onPress={download} />
      {hasBell && userId && <SubscriptionTips key={userId} userId={userId} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end' },
});
