import { ScrollView, StyleSheet, View } from 'react-native';
import { GradientButton } from '../../../components/buttons';
import { CloseIcon } from '../../../components/dialogs/CloseIcon';
import { Dialog } from '../../../components/dialogs/Dialog';
import { Label } from '../../../components/Label';
import { colors, font, size } from '../../../components/theme';

const rules = [
  '1.遵循艾宾浩斯遗忘曲线所揭示的记忆规律，系统根据遗忘时间节点智能推荐错题任务，让您进行错题回滚，加深记忆。',
  '2.运用大数据技术，依据当日的错题数据，系统自动推荐相似题训练任务，让您进一步夯实基础。',
  '3.沉淀和总结是进步的捷径，系统自动生成当日知识点梳理任务，让您对当日所学了然于胸。',
  '4.系统任务下有内容则自动解锁，每个系统任务做十道题以后该任务判断为完成，您可根据自己的情况选择是否继续答题。',
  '5.除系统推荐任务外，可新建任务，根据当前做题进度或者重新开始进行任务订制，系统自动为您生成每日任务列表。',
  '6.任务列表中全部任务完成之后当日打卡成功，进入打卡排行榜。',
  '7.题库会不定期更新，故最终刷题总量可能会有变化。',
];

export const RulesDialog = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <Dialog onBack={onClose} visible={visible}>
    <View accessibilityViewIsModal style={styles.card}>
      <Label accessibilityRole="header" style={styles.title}>
        规则详情
      </Label>
      <CloseIcon name="chahao" onPress={onClose} size={18} />
      <ScrollView style={styles.rules}>
        {rules.map((rule) => (
          <Label key={rule} style={styles.rule}>
            {rule}
          </Label>
        ))}
      </ScrollView>
      <GradientButton btnText="我知道了" customBtnStyle={styles.button} onClickBtn={onClose} />
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  card: { width: size(311), borderRadius: size(8), backgroundColor: colors.card, alignItems: 'center' },
  title: { marginVertical: size(16), fontSize: font(17), fontWeight: 'bold', color: colors.text },
  rules: { height: size(320), paddingHorizontal: size(20) },
  rule: { marginBottom: size(10), fontSize: font(14), lineHeight: size(22), color: colors.textSoft },
  button: { marginVertical: size(18) },
});
