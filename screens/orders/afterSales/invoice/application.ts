import { passes } from '../../../../components/passes';

export interface InvoiceApplication {
  /** 3 for a person, 2 for a company. */
  billType: 2 | 3;
  billName: string;
  unitName: string;
  unitTaxID: string;
  billEmail: string;
  billNotes: string;
}

export const emptyApplication: InvoiceApplication = {
  billType: 3,
  billName: '',
  unitName: '',
  unitTaxID: '',
  billEmail: '',
  billNotes: '',
};

export const isComplete = ({ billType, billName, unitName, unitTaxID, billEmail }: InvoiceApplication) =>
  passes([
    [billType === 2 || billName !== '', '请输入抬头名称！'],
    [billType === 3 || unitName !== '', '请输入单位名称！'],
    [billType === 3 || unitTaxID !== '', '请输入单位税号！'],
    [billEmail !== '', '请输入邮箱地址！'],
  ]);

/** What the school gets: only what belongs to the chosen kind, whatever was filled in before. */
export const fieldsOf = ({ billType, billName, unitName, unitTaxID, billEmail, billNotes }: InvoiceApplication) => ({
  bill_type: billType,
  address: billEmail,
  content: billNotes,
  ...(billType === 2 ? { title: unitName, tax_number: unitTaxID } : { title: billName }),
});
