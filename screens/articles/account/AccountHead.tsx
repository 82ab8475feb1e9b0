import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../../components/Avatar';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { useSubmission } from '../../../components/useSubmission';
import { getState } from '../../../core/store';
import { sameId } from '../../../models/ids';
import { strictlySucceeded } from '../../../models/replies';
import { type Account, Follow } from '../../../services/articles';

/** Who publishes the articles; the reader follows him, or no longer. */
export function AccountHead({ account, onFollowed }: { account: Account; onFollowed: () => void }) {
  const { submit } = useSubmission();
  const isFollowed = sameId(account.follow, 1);
  const follow = () =>
    submit(() => Follow({ account_id: account.id, type: isFollowed ? 1 : 0, customer_id: getState().app.user.id }), {
      isDone: (reply) => strictlySucceeded(reply) && sameId(reply.data?.code, 0),
      onDone: onFollowed,
    });
  return (
    <View style={styles.head}>
      <View style={styles.top}>
        <Avatar address={account.image} width={75} />
        <PressArea
          hitSlop={reach(size(30))}
          onPress={() => void follow()}
          style={[styles.follow, isFollowed && styles.followed]}
        >
          <Label style={[styles.followText, isFollowed && styles.followedText]}>{isFollowed ? '已关注' : '关注'}</Label>
        </PressArea>
      </View>
      <Label style={styles.name}>{account.account_name}</Label>
      {!!account.describe && (
        <Label numberOfLines={1} style={styles.text}>
          {account.describe}
        </Label>
      )}
      <View style={styles.numbers}>
        <Label style={styles.text}>{account.fans ?? 0}粉丝</Label>
        <View style={styles.rule} />
        <Label style={styles.text}>{account.forward ?? 0} 分享</Label>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { width: size(343), marginBottom: size(15), gap: size(8) },
  top: { flexDirection: 'row', alignItems: 'center', gap: size(16) },
  follow: {
    height: size(30),
    paddingHorizontal: size(18),
    borderRadius: size(15),
    justifyContent: 'center',
    backgroundColor: colors.card,
  },
  followed: { backgroundColor: colors.chip },
  followText: { fontSize: font(13), color: colors.brand },
  followedText: { color: colors.textFaint },
  name: { fontSize: font(18), fontWeight: 'bold', color: colors.text },
  text: { fontSize: font(12), color: colors.textSoft },
  numbers: { flexDirection: 'row', alignItems: 'center' },
  rule: { width: 1, height: size(10), marginHorizontal: size(10), backgroundColor: colors.divider },
});
