import { useState } from 'react';
import { View } from 'react-native';
import { SignProtocolsCountDown } from '../../components/agreements/SignProtocolsCountDown';
import { SignProtocolsModal } from '../../components/agreements/SignProtocolsModal';
import { SignProtocolsModalNew } from '../../components/agreements/SignProtocolsModalNew';
import { formatCurrentTime } from '../../core/dates';
import type { GalleryPages } from './Root';

const agreement = {
  id: 32,
  type: 1,
  sign_status: 0,
  protocol_title: '会计初级体验班服务协议',
  protocol_content: '<p>第一条 服务期自开课之日起十二个月。</p><p>第二条 账号仅限乙方本人使用。</p>',
};
const signed = { ...agreement, sign_status: 1, user_name: '张明', IDCard: '110101198911230017' };

function Opened({ Modal, record }: { Modal: typeof SignProtocolsModal; record: typeof agreement }) {
  const [isOpen, setOpen] = useState(true);
  return <Modal canClose hideSignModal={() => setOpen(false)} isSignModal={isOpen} signProtocolsData={[record]} />;
}

/** What the list of the student's own agreements will open. */
export const pages: GalleryPages = {
  'older agreement': () => <Opened Modal={SignProtocolsModal} record={agreement} />,
  'older agreement, signed': () => <Opened Modal={SignProtocolsModal} record={signed} />,
  'older agreement, expired': () => <Opened Modal={SignProtocolsModal} record={{ ...agreement, sign_status: 2 }} />,
  'agreement, signed': () => <Opened Modal={SignProtocolsModalNew} record={signed} />,
  'time to sign': () => (
    <View style={{ padding: 40 }}>
      <SignProtocolsCountDown time={formatCurrentTime()} />
    </View>
  ),
};
