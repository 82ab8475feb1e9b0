import { modelHide } from '../../core/messages';
import { appConfig } from '../../core/settings';
import { AgreementLink, ConsentCard, paragraph } from '../dialogs/ConsentCard';
import { Label } from '../Label';

interface PrivacyAgreementModalProps {
  onConfirm?: () => void;
  /** Refused; the close icon calls neither. */
  onCancel?: () => void;
}

const agreement = <AgreementLink address={appConfig.userPrivacy} name="《用户隐私协议》" />;

/** Asks an Android user for consent before a sign-in. Shown with `modelShow`, it hides itself. */
export function PrivacyAgreementModal({ onConfirm, onCancel }: PrivacyAgreementModalProps) {
  const answer = (callback?: () => void) => () => {
    callback?.();
    modelHide();
  };
  return (
    <ConsentCard agree="同意" onAgree={answer(onConfirm)} onClose={modelHide} onRefuse={answer(onCancel)} refuse="拒绝">
      <Label style={paragraph}>感谢您使用Tarvel产品！</Label>
      <Label style={paragraph}>
        我们非常重视您的个人信息和隐私保护。依据最新法律要求，我们更新了{agreement}。
        为向您提供更好的服务，在使用我们的产品前，请您阅读完整版{agreement}
        的所有条款，它将主要向您阐述如下关键信息： 我们可能收集哪些信息我们如何收集和使用信息
        我们可能共享、转让或披露的信息 我们如何保留、储存和保护信息 您如何管理个人信息 请您确保在完全理解并确认接受上述
        {agreement}的前提下继续使用我们的各项服务，否则，您的体验可能会受到影响和限制。
      </Label>
    </ConsentCard>
  );
}
