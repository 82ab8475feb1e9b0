import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ComingPage } from './ComingPage';
import { LostPage } from './LostPage';
import type { WebPageProps } from './webPageProps';

export function WebPage(page: WebPageProps) {
  const [turn, setTurn] = useState(0);
  return <Frame key={turn} {...page} onRetry={() => setTurn(turn + 1)} />;
}

/** A page in a frame; it posts its messages to the window around it. */
function Frame({ address, onMessage, onRetry }: WebPageProps & { onRetry: () => void }) {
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
  if (lost === address) return <LostPage onRetry={onRetry} />;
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
      {loaded !== address && <ComingPage />}
    </>
  );
}
