import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Avatar } from '../../../components/Avatar';
import { Label } from '../../../components/Label';
import { pictured } from '../../../components/named';
import { PictureViewer } from '../../../components/PictureViewer';
import { PressArea } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { picture } from '../../../core/settings';
import { sameId } from '../../../models/ids';
import type { GoodsAppraisal } from '../../../services/goodsDetail';

/** What a student says of the goods. */
export function AppraisalCard({ appraisal, isLast }: { appraisal: GoodsAppraisal; isLast?: boolean }) {
  const { image_icon, user_nicename, create_time, istop, score, content, image_url: pictures } = appraisal;
  const [seen, setSeen] = useState<number>();
  const stars = Math.max(0, Math.min(5, Math.floor(Number(score) || 0)));
  return (
    <View style={[styles.card, !isLast && styles.divided]}>
      <View style={styles.head}>
        <Avatar address={image_icon} width={36} />
        <View style={styles.who}>
          <Label numberOfLines={1} style={styles.name}>
            {user_nicename || 'Tarvel学员'}
          </Label>
          <Label style={styles.time}>{create_time}</Label>
        </View>
        {sameId(istop, 1) && (
          <Image {...pictured('热评')} source={require('../../../app/assets/images/goods/goodsHotStudyFeeling.png')} />
        )}
      </View>
      {stars > 0 && (
        <View {...pictured(`${stars}星`)} style={styles.stars}>
          {Array.from({ length: stars }, (_, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a star is its place.
            <Image key={place} source={{ uri: picture('/rn/app/mall/star.png') }} style={styles.star} />
          ))}
        </View>
      )}
      <Label style={styles.content}>{content}</Label>
      {pictures.length > 0 && (
        <View style={styles.pictures}>
          {pictures.slice(0, 3).map((address, place) => (
            <PressArea accessibilityLabel={`评价图片${place + 1}`} key={address} onPress={() => setSeen(place)}>
              <Image source={{ uri: address }} style={styles.picture} />
            </PressArea>
          ))}
        </View>
      )}
      {seen !== undefined && <PictureViewer onClose={() => setSeen(undefined)} pictures={pictures} start={seen} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: size(15), paddingVertical: size(15), gap: size(10) },
  divided: { borderBottomWidth: 1, borderBottomColor: colors.line },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(10) },
  who: { flex: 1, gap: size(4) },
  name: { fontSize: font(13), color: colors.text },
  time: { fontSize: font(11), color: colors.textFaint },
  stars: { flexDirection: 'row', gap: size(3) },
  star: { width: size(12), height: size(12) },
  content: { fontSize: font(13), lineHeight: font(20), color: colors.text },
  pictures: { flexDirection: 'row', gap: size(8) },
  picture: { width: size(100), height: size(100), borderRadius: size(4), backgroundColor: colors.line },
});
