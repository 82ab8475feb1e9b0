import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '../../../components/Label';
import { filterDomWithWidth } from '../../../components/richText/filters';
import { colors, font, size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';

/** A lecture's question as a text, or its plan. No page leads here. */
export function Exampledetails() {
  const { data = {}, type, features } = useParams<'Exampledetails'>();
  const [title, material, demand] = type
    ? [data.example_title, data.example_material, data.example_demand]
    : [data.test_title, data.test_material, data.test_demand];
  if (features === 'plan') {
    return (
      <View style={styles.middle}>
        <Image resizeMode="stretch" source={{ uri: data.teaching_plan_url ?? undefined }} style={styles.plan} />
      </View>
    );
  }
  if (features !== 'demon') return null;
  return (
    <ScrollView contentContainerStyle={styles.page} style={styles.white}>
      <Label style={styles.text}>1、题目：{title}</Label>
      <Label style={styles.text}>2、内容</Label>
      <View style={styles.material}>{filterDomWithWidth(material)}</View>
      <Label style={styles.text}>3、基本要求:{demand}</Label>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.card },
  page: { padding: size(15), gap: size(12) },
  text: { fontSize: font(14), lineHeight: font(22), color: colors.text },
  material: { padding: size(5), borderWidth: 1, borderColor: colors.line, borderRadius: 8 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.card },
  plan: { width: '90%', height: '90%', borderRadius: 8, borderWidth: 1, borderColor: colors.line },
});
