import { StyleSheet, View } from 'react-native';
import { useParams } from '../../../../core/navigation';
import { useSelector } from '../../../../core/store';
import { isSignedIn } from '../../../../models/app/rights';
import type { StageLessons } from '../../../../services/lessons';
import { useLessonActions } from '../LessonActions';
import { HeaderButton } from './HeaderButton';
import { openDownloads } from './openDownloads';
import { Subscription } from './Subscription';
import { SubscriptionTips } from './SubscriptionTips';

interface Props {
  /** Nothing while it loads. */
  lessons?: StageLessons;
  /** The student has subscribed to the stage, or no longer does. */
  onChange: () => void;
}

export const canSubscribe = (lessons?: StageLessons) => Number(lessons?.show_subscribe) === 1;

/** What the list's header has at its right: the subscription and the downloads. */
export function HeaderTools({ lessons, onChange }: Props) {
  const { ensureSignedIn } = useLessonActions();
  const listparams = useParams<'Livelist'>();
  const userId = useSelector(({ app }) => (isSignedIn(app) ? app.user.id : undefined));
  const hasBell = canSubscribe(lessons);
  return (
    <View style={styles.row}>
      {hasBell && <Subscription isSubscribed={Number(lessons?.subscribe_status) === 1} onChange={onChange} />}
      <HeaderButton icon="xiazai1" name="下载" onPress={() => ensureSignedIn() && openDownloads(lessons, listparams)} />
      {hasBell && userId && <SubscriptionTips key={userId} userId={userId} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end' },
});
