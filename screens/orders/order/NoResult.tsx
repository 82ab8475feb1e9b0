import { DefContents } from '../../../components/defaultPages';

/** In place of an order that was placed, but of which the school hasn't said anything yet. */
export const NoResult = ({ onRetry }: { onRetry: () => void }) => (
  <DefContents btnName="刷新" goShoppingMall={onRetry} msg="订单已提交，暂未查到结果，请稍候刷新" type="order" />
);
