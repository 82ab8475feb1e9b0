import { colors } from '../../components/theme';
import { parse } from '../../core/parse';
import type { Count } from '../../services/records';

const red = colors.alert;

/** What stands on the button that asks for a refund, or shows how far it is. */
export function refundLabel(status: Count | null | undefined) {
  if (status == null) return { text: '申请退款', color: colors.text };
  if (Number(status) === 3) return { text: '已退款', color: colors.brand };
  if (Number(status) === 4) return { text: '已拒绝', color: red };
  return { text: '退款中', color: colors.brand };
}

/** The ordered sku, which orders hold as JSON; empty where that can't be read. */
export function skuLine(sku: string) {
  const { category_name, name } = (parse(sku) ?? {}) as { category_name?: string; name?: string };
  return [category_name, name].filter(Boolean).join(' | ');
}
