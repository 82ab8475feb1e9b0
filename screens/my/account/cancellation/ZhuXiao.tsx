import { ScrollView, StyleSheet, View } from 'react-native';
import { customerServiceAccount, routePushConsultWeChat } from '../../../../components/customerService';
import { Label } from '../../../../components/Label';
import { colors, font, size } from '../../../../components/theme';
import { PillButton } from '../PillButton';

const risks = [
  { title: '无法登录', text: '账号注销后，您将无法再使用该账号登录学校的各个平台。' },
  {
    title: '信息抹除，无法恢复',
    text: '该账号在学校各平台上的全部信息，包括已购课程、学习数据、个人资料和消息记录等，都将被永久清除。',
  },
];

/** What a cancellation means, for whoever has the school do it. No page leads here. */
export const ZhuXiao = () => (
  <ScrollView contentContainerStyle={styles.page}>
    <Label style={styles.title}>账号注销风险</Label>
    {risks.map(({ title, text }) => (
      <View key={title} style={styles.risk}>
        <View style={styles.head}>
          <View style={styles.bar} />
          <Label style={styles.heading}>{title}</Label>
        </View>
        <Label style={styles.text}>{text}</Label>
      </View>
    ))}
    <View style={styles.end}>
      <Label style={styles.heading}>若已知晓上述风险，</Label>
      <Label style={styles.heading}>请联系在线客服，完成注销</Label>
    </View>
    <PillButton
      onPress={() => void routePushConsultWeChat(customerServiceAccount(), '常见问题')}
      text="在线客服"
      width={252}
    />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { padding: size(20), gap: size(24) },
  title: { fontSize: font(20), fontWeight: 'bold', color: colors.text },
  risk: { gap: size(10) },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  bar: { width: size(4), height: size(16), borderRadius: size(2), backgroundColor: colors.brand },
  heading: { fontSize: font(16), fontWeight: 'bold', color: colors.text },
  text: { fontSize: font(14), lineHeight: font(22), color: colors.textSoft },
  end: { marginTop: size(30), alignItems: 'center', gap: size(6) },
});
