import { Image, StyleSheet } from 'react-native';
import { dispatch } from '../../core/store';
import type { Article } from '../../services/articles';
import type { Count } from '../../services/records';
import { Label } from '../Label';
import { PressArea } from '../PressArea';
import { colors, font, size } from '../theme';
import { useSubmission } from '../useSubmission';
import { tellArticle } from './tellArticle';

/** Of likes and comments. */
export const countText = (count: Count | null | undefined) => (Number(count ?? 0) > 99 ? '99+' : Number(count ?? 0));

/** How many like an article; a tap adds the reader, or takes him out again. */
export function LikeButton({ item }: { item: Article }) {
  const { submit } = useSubmission();
  const isLiked = !!item.upvote_status;

  async function like() {
    if (!isLiked) tellArticle('UpArticle', item);
    return dispatch({ type: 'app/addInfoData', payload: { type: isLiked ? 3 : 2, information_id: item.info_id } });
  }

  return (
    <PressArea
      accessibilityLabel={`${isLiked ? '取消点赞' : '点赞'} ${countText(item.upvote_count)}`}
      onPress={() => void submit(like, { onFailure: null })}
      style={styles.button}
    >
      <Image
        source={
          isLiked ? require('../../app/assets/images/cancelZan.png') : require('../../app/assets/images/upvote.png')
        }
        style={styles.thumb}
      />
      <Label style={styles.text}>{countText(item.upvote_count)}</Label>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: { height: '100%', paddingHorizontal: size(8), flexDirection: 'row', alignItems: 'center', gap: size(4) },
  thumb: { width: size(18), height: size(18) },
  text: { fontSize: font(12), color: colors.textFaint },
});
