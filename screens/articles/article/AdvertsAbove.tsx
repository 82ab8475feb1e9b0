import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PicturePopup } from '../../../components/adverts/PicturePopup';
import { PressArea } from '../../../components/PressArea';
import { size } from '../../../components/theme';
import { TopAdvert } from './TopAdvert';
import type { ArticleAdverts } from './useArticleAdverts';

interface AdvertsAboveProps {
  adverts: ArticleAdverts;
  /** The reader has gone past the advert at the article's top. */
  isPinned: boolean;
}

/** The adverts that lie over an article's page. */
export function AdvertsAbove({ adverts, isPinned }: AdvertsAboveProps) {
  const { floating, popup, closePopup, open } = adverts;
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  return (
    <>
      {isPinned && <TopAdvert adverts={adverts} style={[styles.pinned, { top }]} />}
      {floating && (
        <PressArea
          accessibilityLabel={floating.title || '查看详情'}
          onPress={() => open(floating)}
          style={[styles.floating, { top: 0.4 * height }]}
        >
          <Image source={{ uri: floating.img }} style={styles.picture} />
        </PressArea>
      )}
      {popup && (
        <PicturePopup
          elements={{ close: '首页弹窗关闭按钮', leadOn: '首页弹窗跳转按钮' }}
          name={popup.title}
          onClose={closePopup}
          onLeadOn={() => open(popup)}
          onMissing={closePopup}
          picture={popup.img}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pinned: { position: 'absolute' },
  floating: { position: 'absolute', right: size(16) },
  picture: { width: size(50), height: size(50) },
});
