import { useState } from 'react';
import { StackHeader } from '../../../../components/shell/StackHeader';
import { CodeStep } from './CodeStep';
import { ReasonStep } from './ReasonStep';

/** Cancels the account: first the reason, then a code that goes to its phone. */
export function PrivacyVerificationLogout() {
  const [reason, setReason] = useState<string>();
  return (
    <>
      <StackHeader backColor="#777777" centred title="注销账号" />
      {reason === undefined ? <ReasonStep onDone={setReason} /> : <CodeStep reason={reason} />}
    </>
  );
}
