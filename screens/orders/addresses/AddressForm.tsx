import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { FormFields } from '../../../components/FormFields';
import { IconFont } from '../../../components/IconFont';
import { Label } from '../../../components/Label';
import { PressArea } from '../../../components/PressArea';
import { passes } from '../../../components/passes';
import { SendButton } from '../../../components/SendButton';
import { colors, font, size } from '../../../components/theme';
import { regularUserPhone } from '../../../core/checks';
import { hideKeyboard } from '../../../platform/keyboard';
import type { Address } from '../../../services/records';
import { addressText } from './addressText';
import { RegionPicker } from './RegionPicker';

const fields = ['username', 'telnumber', 'provincename', 'cityname', 'region', 'detailinfo'] as const;
export type AddressFields = Record<(typeof fields)[number], string>;

const isComplete = ({ username, telnumber, provincename, cityname, region, detailinfo }: AddressFields) =>
  passes([
    [username !== '', '收货人姓名为1个以上字符'],
    [telnumber !== '', '请输入手机号'],
    [[provincename, cityname, region].every((name) => name !== ''), '请完善地区的省市县'],
    [detailinfo.length >= 5 && detailinfo.length <= 120, '详细地址需要在5-120个字符之间'],
    [regularUserPhone(telnumber), '手机号异常'],
    [/^[A-Za-z\d\u4E00-\u9FA5]+$/.test(username), '收货人不能含有特殊字符'],
  ]);

interface AddressFormProps {
  address?: Partial<Address> | null;
  isSaving: boolean;
  /** Gets only what can be an address. */
  onSave: (fields: AddressFields) => void;
  /** Below the fields. */
  children?: ReactNode;
}

export function AddressForm({ address, isSaving, onSave, children }: AddressFormProps) {
  const [values, setValues] = useState(
    () => Object.fromEntries(fields.map((field) => [field, address?.[field] ?? ''])) as AddressFields,
  );
  const [isChoosing, setChoosing] = useState(false);
  function openRegions() {
    // It would take the sheet's place, and the first tap there.
    hideKeyboard();
    setChoosing(true);
  }
  const change = (changed: Partial<AddressFields>) => setValues((before) => ({ ...before, ...changed }));
  const { username, telnumber, detailinfo, ...region } = values;
  const place = region.provincename ? addressText(region) : '点击选择';
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.page}
      keyboardShouldPersistTaps="handled"
    >
      <FormFields isSending={isSaving} style={styles.card}>
        <Row label="收货人">
          <Input onChangeText={(text) => change({ username: text })} placeholder="收货人姓名" value={username} />
        </Row>
        <Row label="手机号">
          <Input
            keyboardType="number-pad"
            onChangeText={(text) => change({ telnumber: text })}
            placeholder="收货人手机号"
            value={telnumber}
          />
        </Row>
        <Row label="地区">
          <PressArea accessibilityLabel={`地区 ${place}`} onPress={openRegions} style={styles.region}>
            <Label
              ellipsizeMode="middle"
              numberOfLines={1}
              style={[styles.text, styles.value, !region.provincename && styles.hint]}
            >
              {place}
            </Label>
            <IconFont color={colors.textFaintest} name="san-jinru" size={12} />
          </PressArea>
        </Row>
        <Label style={[styles.label, styles.above]}>详细地址</Label>
        <Input
          maxLength={500}
          multiline
          onChangeText={(text) => change({ detailinfo: text })}
          placeholder="如道路,门牌号,小区，楼栋号，单元室等"
          style={styles.detail}
          value={detailinfo}
        />
        {children}
      </FormFields>
      <SendButton
        isSending={isSaving}
        onPress={() => isComplete(values) && onSave(values)}
        style={styles.save}
        text="保存"
      />
      <RegionPicker onChange={change} onClose={() => setChoosing(false)} visible={isChoosing} />
    </ScrollView>
  );
}

const Input = (props: TextInputProps) => (
  <TextInput
    accessibilityLabel={props.placeholder}
    allowFontScaling={false}
    placeholderTextColor={colors.textFaintest}
    {...props}
    style={[styles.text, props.style ?? [styles.value, styles.field]]}
  />
);

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Label style={styles.label}>{label}</Label>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { padding: size(16), gap: size(30) },
  card: { padding: size(15), paddingTop: size(5), borderRadius: size(8), backgroundColor: colors.card },
  row: {
    minHeight: size(50),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  label: { width: size(80), fontSize: font(14), color: colors.text },
  text: { fontSize: font(14), color: colors.text },
  value: { flex: 1, minWidth: 0 },
  field: { height: 40, padding: 0 },
  hint: { color: colors.textFaintest },
  region: { flex: 1, minHeight: size(50), flexDirection: 'row', alignItems: 'center', gap: size(8) },
  above: { marginVertical: size(14) },
  detail: {
    height: size(90),
    padding: size(12),
    borderRadius: size(8),
    lineHeight: font(20),
    backgroundColor: colors.page,
    textAlignVertical: 'top',
  },
  save: { width: '100%' },
});
