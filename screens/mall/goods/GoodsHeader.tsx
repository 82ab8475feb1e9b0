import { Image, StyleSheet, View } from 'react-native';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import type { GoodsDetail } from '../../../services/goodsDetail';
import { MarketingBlock } from '../buying/MarketingBlock';
import { AppraisalCard } from './AppraisalCard';
import { HeaderSwiper } from './HeaderSwiper';
import { Lecturers } from './Lecturers';
import { ServiceRows } from './ServiceRows';

/** All about the goods that stands above their tabs. */
export function GoodsHeader({ goods, onAppraisals }: { goods: GoodsDetail; onAppraisals: () => void }) {
  const { name, desc, category, images, appraise: appraisals, teacher } = goods;
  return (
    <View style={styles.header}>
      <View style={styles.block}>
        <HeaderSwiper images={images} />
        <View style={styles.titles}>
          <Label numberOfLines={1} style={styles.name}>
            {name}
          </Label>
          {category && (
            <View style={styles.category}>
              <Image source={{ uri: category.image }} style={styles.icon} />
              <Label style={styles.categoryName}>{category.category_name.slice(0, 2)}</Label>
            </View>
          )}
          {desc ? (
            <Label numberOfLines={2} style={styles.desc}>
              {desc}
            </Label>
          ) : null}
        </View>
        <MarketingBlock goods={goods} />
      </View>
      <ServiceRows goods={goods} />
      {appraisals.length > 0 && (
        <View style={styles.block}>
          <View style={styles.appraisals}>
            <Label accessibilityRole="header" style={styles.title}>
              学员评价({appraisals.length})
            </Label>
            <PressArea onPress={onAppraisals} style={styles.all}>
              <Label style={styles.allText}>查看全部</Label>
              <IconFont color={colors.textFaint} name="san-jinru" size={10} />
            </PressArea>
          </View>
          {appraisals.slice(0, 2).map((appraisal, place, shown) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: appraisals have no ids.
            <AppraisalCard appraisal={appraisal} isLast={place === shown.length - 1} key={place} />
          ))}
        </View>
      )}
      <Lecturers lecturers={teacher} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: size(10) },
  block: { backgroundColor: colors.card },
  titles: { padding: size(15), gap: size(8) },
  name: { fontSize: font(17), fontWeight: 'bold', color: colors.text },
  category: { flexDirection: 'row', alignItems: 'center', gap: size(4) },
  icon: { width: size(16), height: size(16) },
  categoryName: { fontSize: font(12), color: colors.brand },
  desc: { fontSize: font(13), lineHeight: font(19), color: colors.textSoft },
  appraisals: { height: size(44), paddingHorizontal: size(15), flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: font(15), fontWeight: 'bold', color: colors.text },
  all: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: size(4) },
  allText: { fontSize: font(12), color: colors.textFaint },
});
