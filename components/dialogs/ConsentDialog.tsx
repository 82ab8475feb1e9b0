import { appConfig } from '../../core/settings';
import { Label } from '../Label';
import { AgreementLink, ConsentCard, paragraph } from './ConsentCard';
import { Dialog } from './Dialog';

interface ConsentDialogProps {
  visible: boolean;
  onAgree: () => void;
  /** Also the close icon and the back button. */
  onRefuse: () => void;
}

const registration = <AgreementLink address={appConfig.userRegisterPrivacy} name="《用户注册协议》" />;
const privacy = <AgreementLink address={appConfig.userPrivacy} name="《隐私政策》" />;

/** Asks an Android user for consent before the client starts. */
export const ConsentDialog = ({ visible, onAgree, onRefuse }: ConsentDialogProps) => (
  <Dialog dim={0.8} onBack={onRefuse} visible={visible}>
    <ConsentCard agree="同意" onAgree={onAgree} onClose={onRefuse} onRefuse={onRefuse} refuse="不同意并退出APP">
      <Label style={paragraph}>感谢您使用Tarvel产品和服务！</Label>
      <Label style={paragraph}>
        我们非常重视您的个人信息和隐私保护。依据最新法律要求，我们更新了{registration}及{privacy}。
        为向您提供更好的服务，在使用我们的产品前，请您阅读完整版{registration}及{privacy}
        的所有条款，它将主要向您阐述如下关键信息： 我们可能收集哪些信息我们如何收集和使用信息
        我们可能共享、转让或披露的信息 我们如何保留、储存和保护信息 您如何管理个人信息。
      </Label>
      <Label style={paragraph}>
        *您点击【同意】，即表示您已阅读并同意上述协议条款，我们将尽力保障您的产品和服务；您点击【不同意】，将可能
        导致无法继续使用我们的产品和服务。
      </Label>
    </ConsentCard>
  </Dialog>
);
