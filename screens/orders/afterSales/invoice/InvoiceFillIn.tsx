import type { ReactNode } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Label } from '../../../../components/Label';
import { PressArea } from '../../../../components/PressArea';
import { colors, font, size } from '../../../../components/theme';
import type { InvoiceApplication } from './application';
import { Row, rowStyles } from './Row';

interface InvoiceFillInProps {
  application: InvoiceApplication;
  onChange: (changed: Partial<InvoiceApplication>) => void;
}

type TextField = Exclude<keyof InvoiceApplication, 'billType'>;

const kinds = [
  { billType: 3, name: '个人' },
  { billType: 2, name: '公司' },
] as const;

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
      {kinds.map(({ billType, name }) => (
        <Kind
          isChosen={application.billType === billType}
          key={billType}
          name={name}
          onPress={() => onChange({ billType })}
        />
      ))}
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

const Kind = ({ isChosen, name, onPress }: { isChosen: boolean; name: ReactNode; onPress: () => void }) => (
  <PressArea accessibilityRole="radio" aria-checked={isChosen} onPress={onPress} style={styles.kind}>
    <View style={[styles.ring, isChosen && styles.chosen]}>{isChosen && <View style={styles.dot} />}</View>
    <Label style={styles.name}>{name}</Label>
  </PressArea>
);

const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, height: size(44), padding: 0 },
  kind: { minHeight: size(44), paddingLeft: size(20), flexDirection: 'row', alignItems: 'center', gap: size(6) },
  ring: {
    width: size(16),
    height: size(16),
    borderWidth: 1,
    borderRadius: size(8),
    borderColor: '#CCCCCC',
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { borderColor: colors.brand },
  dot: { width: size(8), height: size(8), borderRadius: size(4), backgroundColor: colors.brand },
  name: { fontSize: font(14), color: colors.text },
});
