import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '../../../components/buttons';
import { Label } from '../../../components/Label';
import { pictured } from '../../../components/named';
import { colors, font, size } from '../../../components/theme';
import { picture } from '../../../core/settings';

/** 加入合伙人: a poster as large as the window. */
export function JoinPartner() {
  const { width, height } = useWindowDimensions();
  return (
    <ScrollView>
      <Image
        {...pictured('合伙人海报')}
        resizeMode="stretch"
        source={{ uri: picture('/rn/app/my/partner.png') }}
        style={{ width, height }}
      />
    </ScrollView>
  );
}

const coupons = [
  { picture: require('../../../app/assets/images/my/welfare1.png'), useTime: '2018/5/1-2018/5/7' },
  { picture: require('../../../app/assets/images/my/welfare2.png'), useTime: '仅限本节课' },
];

/** 福利中心: how coupons look. No page leads here. */
export const Welfare = () => (
  <ScrollView contentContainerStyle={styles.page}>
    {coupons.map((coupon, id) => (
      <View key={coupon.useTime} style={styles.card}>
        <Image resizeMode="cover" source={coupon.picture} style={styles.picture} />
        <View style={styles.row}>
          <Label style={styles.time}>使用时间：{coupon.useTime}</Label>
          <Button onPress={() => console.log(id)} style={styles.button} text="立即使用" textStyle={styles.buttonText} />
        </View>
      </View>
    ))}
  </ScrollView>
);

/** No page leads here. */
export const Recommend = () => <Label>Recommend</Label>;

const styles = StyleSheet.create({
  page: { padding: size(10), gap: size(10) },
  card: { backgroundColor: colors.card },
  picture: { width: '100%', height: size(120) },
  row: { padding: size(10), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  time: { fontSize: font(12), color: '#949494' },
  button: {
    width: size(75),
    height: size(25),
    borderRadius: 12,
    borderColor: colors.brand,
    backgroundColor: colors.brand,
  },
  buttonText: { fontSize: font(12), color: '#FFFFFF' },
});
