import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { filterDataisNull } from '../../../core/checks';
import { appConfig } from '../../../core/settings';
import type { CategoryDetail } from '../../../services/documents';
import { openGoods } from './openGoods';

/** The documents in print, over the lower edge of the cover. */
const PrintedStrip = ({ goods: { id, name, price } }: { goods: NonNullable<CategoryDetail['paper_goods_info']> }) => (
  <View style={styles.strip}>
    <Image resizeMode="stretch" source={{ uri: appConfig.printedDocumentsPicture }} style={styles.stripPicture} />
    <View style={styles.goods}>
      <Label numberOfLines={1} style={styles.goodsName}>
        {name}
      </Label>
      {filterDataisNull(price) && <Label style={styles.price}>{`${price}起`}</Label>}
    </View>
    <PressArea onPress={() => openGoods(id)} style={styles.buy}>
      <Label style={styles.buyText}>立即抢购</Label>
      <IconFont color="#F62428" name="san-jinru" size={size(10)} />
    </PressArea>
  </View>
);

function Usage({ text }: { text?: string }) {
  const [isUnfolded, setUnfolded] = useState(false);
  return (
    <View style={styles.usage}>
      <Label numberOfLines={isUnfolded ? undefined : 1} style={[styles.text, styles.usageText]}>
        {text}
      </Label>
      <PressArea
        accessibilityLabel={isUnfolded ? '收起' : '展开'}
        aria-expanded={isUnfolded}
        hitSlop={size(12)}
        onPress={() => setUnfolded(!isUnfolded)}
        style={styles.fold}
      >
        <IconFont color={colors.textFaint} name={isUnfolded ? 'san-zhankai' : 'san-zhedie'} size={size(12)} />
      </PressArea>
    </View>
  );
}

/** What the documents are, whom they suit and how to use them. */
export function CategoryHead({ category }: { category: CategoryDetail }) {
  const { detail_img, paper_goods_info, category_name, file_desc, file_suit, file_usage } = category;
  return (
    <>
      {detail_img && <Image resizeMode="stretch" source={{ uri: detail_img }} style={styles.cover} />}
      <View style={styles.texts}>
        {detail_img && paper_goods_info && <PrintedStrip goods={paper_goods_info} />}
        <Label style={styles.name}>{category_name}</Label>
        <Label style={styles.text}>{file_desc}</Label>
        <Label style={styles.heading}>适用对象</Label>
        <Label style={styles.text}>{file_suit}</Label>
        <Label style={styles.heading}>使用方法</Label>
        <Usage text={file_usage} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  cover: { width: '100%', height: size(200), backgroundColor: colors.brandSoft },
  strip: {
    width: size(345),
    height: size(60),
    marginTop: size(-45),
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
  },
  stripPicture: { position: 'absolute', width: '100%', height: '100%' },
  goods: { flex: 1, paddingHorizontal: size(15), gap: size(4) },
  goodsName: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  price: { fontSize: font(14), fontWeight: 'bold', color: '#F62428' },
  buy: {
    width: size(110),
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(4),
  },
  buyText: { fontSize: font(14), fontWeight: 'bold', color: '#F62428' },
  texts: { padding: size(15), gap: size(8), backgroundColor: colors.card },
  name: { fontSize: font(18), fontWeight: 'bold', color: colors.text },
  heading: { marginTop: size(6), fontSize: font(14), fontWeight: 'bold', color: colors.text },
  text: { fontSize: font(13), lineHeight: size(20), color: colors.textSoft },
  usage: { flexDirection: 'row', alignItems: 'flex-start', gap: size(10) },
  usageText: { flex: 1 },
  fold: { height: size(20), justifyContent: 'center' },
});
