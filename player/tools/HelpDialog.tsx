import { MyModal } from '../../components/dialogs/MyModal';

const help = [
  '1、点击播放器区域唤起控制条。',
  '2、通过滑动左右侧和中间的屏幕，分别控制播放器的亮度、音量和视频进度。',
].map((content, place) => ({ id: String(place), content }));

export const HelpDialog = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <MyModal
    button={[{ id: 'close', name: '我知道了', onPress: onClose }]}
    modalMsg={help}
    modalVisible={visible}
    onDelModal={onClose}
    onRequestClose={onClose}
  />
);
