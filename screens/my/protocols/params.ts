import type { Count } from '../../../services/records';

export interface PaperAgreementParams {
  /** 0: its picture is to be handed in. Any other: the picture is shown. */
  isType: number;
  /** The agreement's name. */
  title: string;
  number: Count;
  protocolUrl?: Count | null;
}
