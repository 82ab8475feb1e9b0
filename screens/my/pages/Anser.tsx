import { ScrollView, StyleSheet, View } from 'react-native';
import { customerServiceAccount, routePushConsultWeChat } from '../../../components/customerService';
import { DefContents } from '../../../components/defaultPages';
import { Label } from '../../../components/Label';
import { PressArea, reach } from '../../../components/PressArea';
import { colors, font, size } from '../../../components/theme';
import { useParams } from '../../../core/navigation';
import { questions } from './questions';

/** The answer to one of the common questions. */
export function Anser() {
  const entry = questions[useParams<'Anser'>().type ?? -1];
  if (!entry) return <DefContents msg="" />;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.card}>
        <Label style={styles.title}>{entry.question}</Label>
        <Label style={styles.answer}>答:{entry.answer}</Label>
        <View style={styles.foot}>
          <Label style={styles.more}>还没有解决您的问题，可进入</Label>
          <PressArea
            hitSlop={reach(size(20))}
            onPress={() => routePushConsultWeChat(customerServiceAccount(), '常见问题')}
          >
            <Label style={[styles.more, { color: colors.brand }]}>人工咨询</Label>
          </PressArea>
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: size(15) },
  card: { padding: size(15), gap: size(15), borderRadius: 8, backgroundColor: colors.card },
  title: { fontSize: font(18), fontWeight: 'bold', color: colors.text },
  answer: { fontSize: font(14), lineHeight: font(22), color: '#AAAAAA' },
  foot: { paddingTop: size(15), flexDirection: 'row', borderTopWidth: 1, borderTopColor: colors.line },
  more: { fontSize: font(13), color: colors.textSoft },
});
