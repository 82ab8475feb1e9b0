import { PrivacyAgreementModal } from '../../components/signIn/PrivacyAgreementModal';
import { modelShow, showToast } from '../../core/messages';
import { consent } from '../../core/startUp';
import { os } from '../../platform/os';

export const askForTick = () => showToast({ msg: '请同意用户隐私协议' });

/** The gate before a sign-in: an Android user's stored consent, asked for where there is none, then the tick. */
export async function withConsent(isTicked: boolean, signIn: () => void) {
  const goOn = () => (isTicked ? signIn() : askForTick());
  if (os === 'ios' || (await consent.read())) return goOn();
  const agree = () => {
    void consent.give();
    goOn();
  };
  modelShow({ dim: 0.8 }, <PrivacyAgreementModal onConfirm={agree} />);
}
