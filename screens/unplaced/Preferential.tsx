import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '../../components/buttons';
import { Label } from '../../components/Label';
import { PressArea } from '../../components/PressArea';
import { colors, font, size } from '../../components/theme';
import { picture } from '../../core/settings';
import { os } from '../../platform/os';
import type { Id } from '../../services/records';

interface FreeCourseExitProps {
  onjumpFreevideo: () => void;
}

/** The moving banner that leads to the free lessons. */
export function FreeCourseExit({ onjumpFreevideo }: FreeCourseExitProps) {
  const { width } = useWindowDimensions();
  return (
    <PressArea accessibilityLabel="免费课程" onPress={onjumpFreevideo}>
      <Image source={require('../../app/assets/images/videoExit.gif')} style={{ width, height: 0.373 * width }} />
    </PressArea>
  );
}

interface CourseAdvert {
  id: Id;
  adverMaintitle: string;
  adverSubtitle: string;
  /** The files of their pictures. */
  teachers: readonly string[];
  price: Id;
  /** What the price is for. */
  category: string;
  link: string;
}

interface PreferentialProps extends FreeCourseExitProps {
  adverData: readonly CourseAdvert[];
  onbuyCourse: (link: string, title: string) => void;
}

/** Courses on offer, below the banner of the free ones. An iPhone shows no prices. */
export const Preferential = ({ adverData, onjumpFreevideo, onbuyCourse }: PreferentialProps) => (
  <ScrollView>
    <FreeCourseExit onjumpFreevideo={onjumpFreevideo} />
    {adverData.map(({ id, adverMaintitle, adverSubtitle, teachers, price, category, link }) => (
      <View key={id} style={styles.row}>
        <Label numberOfLines={1} style={styles.title}>
          {adverMaintitle}
        </Label>
        <Label numberOfLines={1} style={styles.subtitle}>
          {adverSubtitle}
        </Label>
        <View style={styles.foot}>
          {teachers.map((file) => (
            <Image key={file} source={{ uri: picture(`/tvl_we_app/teacher/${file}`) }} style={styles.teacher} />
          ))}
          <View style={styles.space} />
          {os === 'android' && (
            <Label style={styles.unit}>
              ¥<Label style={styles.price}>{price}</Label>/{category}
            </Label>
          )}
          <Button
            onPress={() => onbuyCourse(link, adverMaintitle)}
            style={styles.button}
            text={os === 'android' ? '立即抢购' : '详情介绍'}
            textStyle={styles.buttonText}
          />
        </View>
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { marginTop: size(10), padding: size(16), gap: size(6), backgroundColor: colors.card },
  title: { fontSize: font(14), fontWeight: 'bold', color: '#000000' },
  subtitle: { fontSize: font(12), color: '#949494' },
  foot: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  teacher: { width: size(40), height: size(40), borderRadius: size(20) },
  space: { flex: 1 },
  unit: { fontSize: font(12), color: colors.wrong },
  price: { fontSize: font(20), fontWeight: 'bold' },
  button: { height: size(25), borderRadius: 10, paddingHorizontal: size(12), backgroundColor: colors.wrong },
  buttonText: { fontSize: font(12), color: '#FFFFFF', textAlign: 'center' },
});
