import { useEffect, useEffectEvent } from 'react';
import { network } from '../platform/network';
import { DefContents } from './defaultPages';

/** In place of a web page that did not come; it is asked for again by a tap, and once the network is back. */
export function LostPage({ onRetry }: { onRetry: () => void }) {
  const retry = useEffectEvent(onRetry);
  useEffect(() => network.onReturn(() => retry()), []);
  return <DefContents btnName="重试" goShoppingMall={onRetry} msg="加载失败了，请稍候重试!" type="failed" />;
}
