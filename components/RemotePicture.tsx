import { useEffect, useEffectEvent, useState } from 'react';
import { Image, type ImageProps } from 'react-native';
import { network } from '../platform/network';
import { useOnReturn } from './loading/useOnReturn';

/** A picture of the school's. One that got lost on the way is fetched again once the network is back, or the student. */
export function RemotePicture(props: ImageProps) {
  const [turn, setTurn] = useState(0);
  const [isLost, setLost] = useState(false);
  const fetchAgain = () => {
    setLost(false);
    setTurn(turn + 1);
  };
  return (
    <>
      <Image {...props} key={turn} onError={() => setLost(true)} />
      {isLost && <Lost onReturn={fetchAgain} />}
    </>
  );
}

function Lost({ onReturn }: { onReturn: () => void }) {
  const call = useEffectEvent(onReturn);
  useOnReturn(true, onReturn);
  useEffect(() => network.onReturn(() => call()), []);
  return null;
}
