import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Loading } from './defaultPages';
import type { WebPageProps } from './webPageProps';

/** A page in a frame; it posts its messages to the window around it. */
export function WebPage({ address, onMessage }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loaded, setLoaded] = useState<string>();
  const hand = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.({ nativeEvent: { data } });
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => hand(event);
    globalThis.addEventListener('message', listen);
    return () => globalThis.removeEventListener('message', listen);
  }, []);
  return (
    <>
      <iframe
        allow="autoplay; fullscreen"
        onLoad={() => setLoaded(address)}
        ref={frame}
        src={address}
        style={{ flex: 1, border: 0 }}
        title={address}
      />
      {loaded !== address && <Loading />}
    </>
  );
}
