import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { DefContents, Loading } from './defaultPages';
import { loadFailed, type WebPageProps } from './webPageProps';

/** A page in a frame; it posts its messages to the window around it. */
export function WebPage({ address, onMessage }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [loaded, setLoaded] = useState<string>();
  const [lost, setLost] = useState<string>();
  const hand = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.({ nativeEvent: { data } });
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => hand(event);
    globalThis.addEventListener('message', listen);
    return () => globalThis.removeEventListener('message', listen);
  }, []);
  // The frame itself does not tell that its page could not be reached.
  useEffect(() => {
    fetch(address, { method: 'HEAD', mode: 'no-cors' }).catch((error) => {
      console.log(error);
      setLost(address);
    });
  }, [address]);
  if (lost === address) return <DefContents msg={loadFailed} />;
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
