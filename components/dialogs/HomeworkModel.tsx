import { Dialog } from './Dialog';
import { TipCard } from './TipCard';

interface HomeworkModelProps {
  isShowModal?: boolean;
  ModelText?: string;
  btnText?: string;
  onModalClose?: () => void;
  /** Returns the button's action; is not the action itself. */
  btnPressFun?: () => (() => void) | undefined;
}

/** The reminder of a lesson list, with one button whose action the list keeps. */
export const HomeworkModel = ({
  isShowModal,
  ModelText,
  btnText = '',
  onModalClose,
  btnPressFun,
}: HomeworkModelProps) => (
  <Dialog animation="none" dim={0.3} onBack={onModalClose} visible={isShowModal}>
    <TipCard
      buttons={[{ id: 'confirm', text: btnText, onPress: () => btnPressFun?.()?.() }]}
      closeSize={16}
      content={ModelText}
      minHeight={281}
      onClose={onModalClose}
      picture={require('../../app/assets/images/teacherDetail/blessingBg.png')}
      pictureHeight={118}
      title="提醒"
    />
  </Dialog>
);
