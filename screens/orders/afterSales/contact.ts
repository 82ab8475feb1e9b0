import { contactService } from '../../../components/customerService';
import { showToast } from '../../../core/messages';
import type { ServiceContact } from '../../../services/gateway/goodsDetail';

/** Who helps with an order's parcels and materials. */
export function contactAboutOrder(service: ServiceContact | undefined) {
  if (service) contactService(service, '商品详情');
  else showToast({ msg: '联系客服数据缺失！' });
}
