/*
 * Shows an invoice record as a step bar above a card of rows. The bar follows `status`, a string:
 * with '1' 开票中 is current, with '2' it has passed and 已开票 is current.
 */
import { View } from 'react-native';
import { Label } from '../../../../components/Label';
import type { InvoiceRecord } from '../../../../services/afterSales';
import { StepBar } from '../StepBar';
import { Row, rowStyles } from './Row';

/** How far an invoice is, and what stands on it. */
export function InvoiceResult({ invoiceData }: { invoiceData: InvoiceRecord }) {
  const { status, bill_type, title, tax_number, address, content, start_time, end_time } = invoiceData;
  // A row without a third entry is shown. The tax number goes for `bill_type` '3', a person, which
  // is a string here though the form sends a number; the times are left out while they are empty.
  const rows: [label: string, value: string | undefined, isShown?: boolean][] = [
    ['发票类型', '数电普票'],
    ['发票抬头', title],
    ['公司税号', tax_number, bill_type !== '3'],
    ['接收邮箱', address],
    ['发票备注', content || '无'],
    ['开票时间', end_time, !!end_time],
    ['申请时间', start_time, !!start_time],
  ];
  // The title alone is kept to one line, and it is found by its label, so 发票抬头 must read the same
  // here as in `rows`.
  return (
    <>
      <StepBar
        steps={[
          { name: '申请开票', state: 'passed' },
          { name: '开票中', state: status === '1' ? 'current' : 'passed' },
          { name: '已开票', state: status === '2' ? 'current' : 'coming' },
        ]}
      />
      <View style={rowStyles.card}>
        {rows.map(
          ([label, value, isShown = true]) =>
            isShown && (
              <Row key={label} label={label}>
                <Label numberOfLines={label === '发票抬头' ? 1 : undefined} style={rowStyles.value}>
                  {value}
                </Label>
              </Row>
            ),
        )}
      </View>
    </>
  );
}
