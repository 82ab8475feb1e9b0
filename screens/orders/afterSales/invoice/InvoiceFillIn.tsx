/*
 * Draws the invoice form: a fixed invoice type, the choice between person and company, and text
 * inputs made from a table. It keeps no state of its own; a change goes up through `onChange`, and
 * the new value comes back in `application`.
 */
import { StyleSheet, TextInput, View } from 'react-native';
import { Label } from '../../../../components/Label';
import type { Option } from '../../../../components/option';
import { RadioRow } from '../../../../components/RadioRow';
import { size } from '../../../../components/theme';
import type { InvoiceApplication } from './application';
import { Row, rowStyles } from './Row';

/**
 * `onChange` gets just the field that changed, so the caller has to merge it into the rest.
 */
interface InvoiceFillInProps {
  application: InvoiceApplication;
  onChange: (changed: Partial<InvoiceApplication>) => void;
}

/**
 * What remains are the string fields, each fit to be the value of a text input.
 */
type TextField = Exclude<keyof InvoiceApplication, 'billType'>;

const kinds: Option<2 | 3>[] = [
  { id: 3, name: '个人' },
  { id: 2, name: '公司' },
];

/**
 * `of` ties an input to one `billType`; without it the input is there for both. With 3 the form
 * asks for 抬头名称, 接收邮箱 and 发票备注; with 2 the two 单位 inputs replace the first. Text in a hidden input
 * stays in the application.
 */
const inputs: { field: TextField; label: string; placeholder: string; of?: 2 | 3 }[] = [
  { field: 'billName', label: '抬头名称', placeholder: '请输入抬头名称', of: 3 },
  { field: 'unitName', label: '单位名称', placeholder: '请输入单位名称', of: 2 },
  { field: 'unitTaxID', label: '单位税号', placeholder: '请输入单位税号', of: 2 },
  { field: 'billEmail', label: '接收邮箱', placeholder: '请输入邮箱地址' },
  { field: 'billNotes', label: '发票备注', placeholder: '非必填' },
];

export const InvoiceFillIn = ({ application, onChange }: InvoiceFillInProps) => (
  <View style={rowStyles.card}>
    <Row label="发票类型">
      <Label style={rowStyles.value}>数电普票</Label>
    </Row>
    <Row label="抬头类型">
      <RadioRow chosen={application.billType} onChoose={(billType) => onChange({ billType })} options={kinds} />
    </Row>
    {inputs
      .filter(({ of }) => !of || of === application.billType)
      .map(({ field, label, placeholder }) => (
        <Row key={field} label={label}>
          <TextInput
            accessibilityLabel={label}
            allowFontScaling={false}
            onChangeText={(text) => onChange({ [field]: text })}
            placeholder={placeholder}
            placeholderTextColor="#949494"
            style={[rowStyles.value, styles.input]}
            value={application[field]}
          />
        </Row>
      ))}
  </View>
);

const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, height: size(44), padding: 0 },
});
