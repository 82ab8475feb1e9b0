import deployment from 'deployment';
import { requireOptionalNativeModule } from 'expo';

/** What Alipay says at a payment's end. */
export interface AlipayReply {
  /** A JSON text with the answer of Alipay's server, if there was one. */
  result?: string | null;
  memo?: string | null;
  resultStatus?: string | number | null;
}

export interface Alipay {
  /** Whether this client can pay with it. */
  isThere: boolean;
  /** Tells Alipay by which address scheme the phone leads back to the client. */
  setReturnScheme(): void;
  /** Takes the order as the order server has signed it. */
  pay(signedOrder: string): Promise<AlipayReply>;
}

interface NativeAlipay {
  setReturnScheme(scheme: string): void;
  pay(signedOrder: string): Promise<AlipayReply>;
}

/** The phone app may carry Alipay's native part. */
const native = requireOptionalNativeModule<NativeAlipay>('TarvelAlipay');

export const alipay: Alipay = {
  isThere: !!native,
  setReturnScheme: () => native?.setReturnScheme(deployment.alipayScheme),
  async pay(signedOrder) {
    if (!native) throw new Error('Alipay is not there');
    return native.pay(signedOrder);
  },
};
