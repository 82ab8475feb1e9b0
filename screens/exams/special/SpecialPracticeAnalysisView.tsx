import { ScrollView, StyleSheet, View } from 'react-native';
import { DefContents } from '../../../components/defaultPages';
import { QuestionText } from '../../../components/question/QuestionText';
import { colors, size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';

/** 易混点分析: why a point is easily confused. */
export function SpecialPracticeAnalysisView() {
  const { explanation } = useParams<'SpecialPracticeAnalysisView'>();
  if (!explanation) return <DefContents msg="暂无数据" />;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.card}>
        <QuestionText color={colors.text} fontSize={14} html={explanation} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: size(15) },
  card: { padding: size(15), borderRadius: size(8), backgroundColor: colors.card },
});
