import { countAdClick } from '../../../components/adverts/jumpFrom';
import { contactService } from '../../../components/customerService';
import type { OrderContact } from '../../../services/orders';

/** Opens a contact of the order; `adType` is what analytics calls the button. */
export function contactFor(contact: OrderContact, adType: '客服按钮点击' | '学习辅导员') {
  countAdClick({ page: '订单详情', adType }, contact, Number(contact.type));
  contactService(contact, '订单详情页');
}
