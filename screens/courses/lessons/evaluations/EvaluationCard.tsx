import { Image, StyleSheet, View } from 'react-native';
import { Avatar } from '../../../../components/Avatar';
import { Label } from '../../../../components/Label';
import { pictured } from '../../../../components/named';
import { colors, font, size } from '../../../../components/theme';
import { picture } from '../../../../core/settings';
import type { Evaluation } from '../../../../services/courses';

export const EvaluationCard = ({ evaluation }: { evaluation: Evaluation }) => {
  const { image_icon, user_nicename, score, create_time, content, image_url: pictures } = evaluation;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Avatar address={image_icon} width={40} />
        <View style={styles.person}>
          <Label numberOfLines={1} style={styles.name}>
            {user_nicename}
          </Label>
          <View {...pictured(`${score}星`)} style={styles.stars}>
            {Array.from({ length: Number(score) || 0 }, (_, place) => (
              <Image key={String(place)} source={{ uri: picture('/rn/app/course/star.png') }} style={styles.star} />
            ))}
          </View>
        </View>
        <Label style={styles.time}>{create_time}</Label>
      </View>
      <Label style={styles.text}>{content}</Label>
      {pictures.length > 0 && (
        <View style={[styles.pictures, pictures.length === 3 && styles.spread]}>
          {pictures.map((address, place) => (
            <Image key={String(place)} source={{ uri: address }} style={styles.picture} />
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { width: size(343), padding: size(16), borderRadius: size(8), backgroundColor: colors.card, gap: size(12) },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  person: { flex: 1, gap: size(4) },
  name: { fontSize: font(14), fontWeight: 'bold', color: colors.text },
  stars: { flexDirection: 'row', gap: size(2) },
  star: { width: size(14), height: size(14) },
  time: { alignSelf: 'flex-start', fontSize: font(12), color: colors.textFaint },
  text: { fontSize: font(14), lineHeight: size(22), color: colors.textSoft },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: size(5) },
  spread: { justifyContent: 'space-between', gap: 0 },
  picture: { width: size(100), height: size(100), borderRadius: size(4), backgroundColor: colors.page },
});
