import { StyleSheet, TextInput, View } from 'react-native';
import { Button } from '../../../../components/buttons';
import { FieldList } from '../../../../components/FieldList';
import { FormFields } from '../../../../components/FormFields';
import { IconFont } from '../../../../components/IconFont';
import { Label } from '../../../../components/Label';
import { Spinner } from '../../../../components/loading/Spinner';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import { isTaken, useSubmission } from '../../../../components/useSubmission';
import { tellUntaken } from '../tellUntaken';
import { askForRefund, isComplete, type RefundApplication } from './application';
import { SheetHead } from './SheetHead';

interface RefundApplyViewProps {
  orderNo: string;
  application: RefundApplication;
  onChange: (changed: Partial<RefundApplication>) => void;
  onChooseCompany: () => void;
  onClose: () => void;
  onConsult: () => void;
  onSent: () => void;
}

const kinds = [
  {
    kind: 1,
    name: '仅退款',
    note: '*备注：没有实体商品、商品未发货或者您已经拒收商品，可选择此类型。',
    advice: '建议咨询客服后进行提交 ',
  },
  {
    kind: 2,
    name: '退货退款',
    note: '*备注：您已经收到商品，并且回邮给我们后可选择此类型。',
    advice: '建议咨询客服后进行提交  ',
  },
] as const;

export function RefundApplyView({
  orderNo,
  application,
  onChange,
  onChooseCompany,
  onClose,
  onConsult,
  onSent,
}: RefundApplyViewProps) {
  const { kind, company, waybill, reason } = application;
  const { isSending, submit } = useSubmission();

  const submitRefundInfo = () =>
    isComplete(application) &&
    void submit(() => askForRefund(orderNo, application), {
      isDone: isTaken,
      onDone: onSent,
      onFailure: tellUntaken('提交失败---'),
    });

  return (
    <>
      <SheetHead onClose={onClose} title="申请退款" />
      <FieldList showsVerticalScrollIndicator={false}>
        <FormFields isSending={isSending}>
          <Label style={styles.title}>请选择退款类型</Label>
          <View style={styles.kinds}>
            {kinds.map((each) => (
              <Button
                accessibilityRole="radio"
                aria-checked={each.kind === kind}
                key={each.kind}
                onPress={() => onChange({ kind: each.kind })}
                style={[styles.kind, each.kind === kind && styles.chosen]}
                text={each.name}
                textStyle={[styles.kindText, each.kind === kind && styles.chosenText]}
              />
            ))}
          </View>
          <Label style={[styles.note, styles.first]}>{kinds[kind - 1]?.note}</Label>
          <View style={styles.advice}>
            <Label style={styles.note}>{kinds[kind - 1]?.advice}</Label>
            <PressArea accessibilityRole="link" onPress={onConsult} style={styles.consult}>
              <Label style={[styles.note, styles.link]}>联系客服</Label>
            </PressArea>
          </View>
          {kind === 2 && (
            <View style={styles.card}>
              <PressArea onPress={onChooseCompany} style={styles.row}>
                <Label style={styles.label}>请选择物流公司</Label>
                <Label numberOfLines={1} style={styles.value}>
                  {company?.logistics_name}
                </Label>
                <IconFont color={colors.textFaint} name="san-jinru" size={14} />
              </PressArea>
              <View style={styles.row}>
                <Label style={styles.label}>请填写快递单号</Label>
                <TextInput
                  accessibilityLabel="快递单号"
                  allowFontScaling={false}
                  keyboardType="numeric"
                  onChangeText={(text) => onChange({ waybill: text })}
                  placeholder="请输入快递单号"
                  placeholderTextColor={colors.textFaintest}
                  style={styles.value}
                  value={waybill}
                />
                <IconFont color={colors.textFaint} name="bianji" size={14} />
              </View>
              <Label style={styles.hint}>请输入快递单号</Label>
            </View>
          )}
          <Label style={styles.title}>退款原因</Label>
          <TextInput
            accessibilityLabel="退款原因"
            allowFontScaling={false}
            multiline
            onChangeText={(text) => onChange({ reason: text })}
            placeholder="请输入退款原因"
            placeholderTextColor={colors.textFaintest}
            style={styles.reason}
            value={reason}
          />
        </FormFields>
      </FieldList>
      <View style={styles.foot}>
        <Button
          accessibilityLabel="提交"
          aria-busy={isSending}
          onPress={submitRefundInfo}
          style={styles.submit}
          text={isSending ? undefined : '提交'}
          textStyle={styles.submitText}
        >
          <Spinner color="#FFFFFF" says="正在提交" />
        </Button>
        <Button onPress={onClose} style={styles.back} text="返回" textStyle={styles.backText} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: size(12), fontSize: font(15), fontWeight: 'bold', color: colors.text },
  kinds: { flexDirection: 'row', gap: size(12) },
  kind: {
    width: size(100),
    height: size(34),
    paddingVertical: 0,
    borderWidth: 1,
    borderRadius: size(17),
    borderColor: '#CCCCCC',
  },
  chosen: { borderColor: colors.brand },
  kindText: { fontSize: font(14), color: colors.textFaint },
  chosenText: { color: colors.brand },
  note: { fontSize: font(12), lineHeight: font(19), color: colors.textFaint },
  first: { marginTop: size(14) },
  // As close to the line above as that is to its own, though the link is as high as a finger.
  advice: { height: 40, marginTop: (font(19) - 40) / 2, flexDirection: 'row', alignItems: 'center' },
  consult: { height: '100%', paddingRight: size(12), justifyContent: 'center' },
  link: { color: '#3E76F6' },
  card: {
    marginBottom: size(16),
    paddingHorizontal: size(12),
    paddingBottom: size(12),
    borderRadius: size(8),
    backgroundColor: colors.card,
  },
  row: { height: size(48), flexDirection: 'row', alignItems: 'center', gap: size(8) },
  label: { fontSize: font(14), color: colors.text },
  value: { flex: 1, minWidth: 0, padding: 0, textAlign: 'right', fontSize: font(14), color: colors.text },
  hint: { fontSize: font(12), color: colors.textFaintest },
  reason: {
    height: size(100),
    padding: size(12),
    borderRadius: size(8),
    fontSize: font(14),
    lineHeight: font(20),
    color: colors.text,
    backgroundColor: colors.card,
    textAlignVertical: 'top',
  },
  foot: { paddingVertical: size(16), flexDirection: 'row', justifyContent: 'space-between' },
  submit: { width: size(165), height: size(44), borderRadius: size(22), backgroundColor: colors.brand },
  submitText: { fontSize: font(16), color: '#FFFFFF' },
  back: { width: size(165), height: size(44), borderRadius: size(22), backgroundColor: '#E5E5E5' },
  backText: { fontSize: font(16), color: colors.textSoft },
});
