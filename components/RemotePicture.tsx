import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, type ImageProps, type ImageURISource } from 'react-native';
import { useFront } from '../core/navigation';
import { network } from '../platform/network';
import { useOnWake } from './loading/useOnWake';

/**
 * A picture of the school's. One that got lost on the way is fetched again, once, when the network is back or the student:
 * on a page that stays open, such as a tab, it would be missing until the client's next start.
 */
export function RemotePicture(props: ImageProps & { source: ImageURISource }) {
  const { uri } = props.source;
  const [turn, setTurn] = useState(0);
  const [lost, setLost] = useState<string>();
  const fetchAgain = () => {
    setLost(undefined);
    setTurn(turn + 1);
  };
  return (
    <>
      <Image {...props} key={turn} onError={() => setLost(uri)} />
      {lost !== undefined && lost === uri && <Lost onReturn={fetchAgain} />}
    </>
  );
}

/** Only a lost picture listens: a list may hold hundreds. */
function Lost({ onReturn }: { onReturn: () => void }) {
  const call = useEffectEvent(onReturn);
  const front = useFront();
  const wasInFront = useRef(front);
  useEffect(() => {
    if (front && !wasInFront.current) call();
    wasInFront.current = front;
  }, [front]);
  useOnWake(onReturn);
  useEffect(() => network.onReturn(() => call()), []);
  return null;
}
