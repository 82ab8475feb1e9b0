import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { PressArea } from '../../../components/PressArea';
import { colors, size } from '../../../components/theme';
import type { ArticleAdverts } from './useArticleAdverts';

interface TopAdvertProps {
  adverts: ArticleAdverts;
  style?: StyleProp<ViewStyle>;
}

/** Stands in the article, and at the top of the screen once the reader has gone past it. */
export const TopAdvert = ({ adverts: { top, closeTop, open }, style }: TopAdvertProps) =>
  top && (
    <View style={[styles.advert, style]}>
      <Image source={{ uri: top.img }} style={StyleSheet.absoluteFill} />
      <PressArea accessibilityLabel={top.title || '查看详情'} onPress={() => open(top)} style={styles.picture} />
      <PressArea accessibilityLabel="关闭" onPress={closeTop} style={styles.close}>
        <IconFont color="#FFFFFF" name="lujing1052" size={size(24)} />
      </PressArea>
    </View>
  );

const styles = StyleSheet.create({
  advert: {
    width: size(343),
    height: size(80),
    alignSelf: 'center',
    flexDirection: 'row',
    borderRadius: size(14),
    backgroundColor: colors.brandSoft,
    overflow: 'hidden',
  },
  picture: { width: '85%' },
  close: { width: '15%', alignItems: 'center', justifyContent: 'center' },
});
