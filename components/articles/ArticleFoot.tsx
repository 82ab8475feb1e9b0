import { Image, StyleSheet, View } from 'react-native';
import { rnSensorsAnalytics } from '../../core/analytics';
import { currencyDate } from '../../core/dates';
import { dispatch } from '../../core/store';
import type { Article } from '../../services/content';
import { IconFont } from '../IconFont';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import { useSubmission } from '../useSubmission';
import { newShareArtile } from './share';

const viewsText = (count: Article['browse_count']) => (Number(count ?? 0) >= 10_000 ? '1w+' : Number(count ?? 0));
const likesText = (count: Article['upvote_count']) => (Number(count ?? 0) > 99 ? '99+' : Number(count ?? 0));

/** When the article came out and how many have seen it; the reader shares it, and likes it or takes that back. */
export function ArticleFoot({ item }: { item: Article }) {
  const { submit } = useSubmission();
  const isLiked = !!item.upvote_status;

  async function like() {
    if (!isLiked) {
      rnSensorsAnalytics('UpArticle', {
        article_id: item.account_id,
        account_name: item.account_name,
        publish_time: item.publish_time,
        major_id: item.major_id,
      });
    }
    return dispatch({ type: 'app/addInfoData', payload: { type: isLiked ? 3 : 2, information_id: item.info_id } });
  }

  return (
    <View style={styles.foot}>
      <Label style={styles.text}>{currencyDate(item.publish_time, 9)}</Label>
      <View style={styles.rule} />
      <Label style={styles.text}>{viewsText(item.browse_count)}已看</Label>
      <View style={styles.space} />
      <PressArea onPress={() => void newShareArtile(item)} style={styles.control}>
        <IconFont color={colors.textFaint} name="fenxiang1" size={size(16)} />
        <Label style={styles.text}>分享</Label>
      </PressArea>
      <PressArea
        accessibilityLabel={`${isLiked ? '取消点赞' : '点赞'} ${likesText(item.upvote_count)}`}
        onPress={() => void submit(like, { onFailure: null })}
        style={styles.control}
      >
        <Image
          source={
            isLiked ? require('../../app/assets/images/cancelZan.png') : require('../../app/assets/images/upvote.png')
          }
          style={styles.thumb}
        />
        <Label style={styles.text}>{likesText(item.upvote_count)}</Label>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    height: Math.max(40, size(40)),
    marginBottom: size(-12),
    paddingLeft: size(16),
    paddingRight: size(8),
    flexDirection: 'row',
    alignItems: 'center',
  },
  text: { fontSize: font(12), color: colors.textFaint },
  rule: { width: 1, height: size(10), marginHorizontal: size(8), backgroundColor: colors.divider },
  space: { flex: 1 },
  control: { height: '100%', paddingHorizontal: size(8), flexDirection: 'row', alignItems: 'center', gap: size(4) },
  thumb: { width: size(18), height: size(18) },
});
