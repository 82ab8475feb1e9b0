import { contactService, openWorkWeChatUrl } from '../../../components/customerService';
import { showToast } from '../../../core/messages';
import { sameId } from '../../../models/ids';
import type { ServiceContact } from '../../../services/goodsDetail';

/** Who helps with an order's parcels and materials. Analytics doesn't count the web pages among them. */
export function contactAboutOrder(service: ServiceContact | undefined) {
  if (!service) showToast({ msg: '联系客服数据缺失！' });
  else if (!sameId(service.type, 2)) contactService(service, '商品详情');
  else if (service.value) openWorkWeChatUrl('goods', service.value, '咨询');
}
