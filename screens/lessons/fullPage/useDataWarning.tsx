import { useEffect, useState } from 'react';
import { MyModal } from '../../../components/dialogs/MyModal';
import { network } from '../../../platform/network';

/** Whether a video may start by itself: over Wi-Fi it does, else the student is told first that it costs data. */
export function useDataWarning(isFile: boolean) {
  const [isFree, setFree] = useState(isFile);
  const [isWarning, setWarning] = useState(false);
  useEffect(() => {
    if (isFile) return;
    let isGone = false;
    network.kind().then((kind) => {
      if (isGone) return;
      setFree(kind === 'wifi');
      setWarning(kind === 'cellular');
    }, console.log);
    return () => {
      isGone = true;
    };
  }, [isFile]);
  const close = () => setWarning(false);
  const warning = (
    <MyModal
      button={[{ id: 'close', name: '我知道了', onPress: close }]}
      modalMsg={[{ id: 'data', content: '您当前处于移动网络，将使用流量播放' }]}
      modalVisible={isWarning}
      onDelModal={close}
      onRequestClose={close}
    />
  );
  return { isFree, warning };
}
