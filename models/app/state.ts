import type { PageAdverts } from '../../services/adverts';
import type { Suspension } from '../../services/afterSales';
import type { MessageType, UnreadCounts } from '../../services/messages';
import type {
  Address,
  College,
  Count,
  CurrentMajor,
  ErrorTag,
  Id,
  Major,
  Teacher,
  TestTypeName,
  User,
} from '../../services/records';

export interface AppState {
  // Sign-in and user
  access_token: string | null;
  refresh_token: string | null;
  user: User;
  /** When a token pair was last stored, in ms. */
  loginTimeGlobal: number | null;
  anonymousId: string;

  // Major and subject
  currentMajor: CurrentMajor;
  /** The majors fetched in this run, with the user's rights. */
  majorWithSubjectMsg: Major[];
  AllMajorInfo: College[];
  /** The major choice's formatted colleges. */
  formatMajorInfo: { status: boolean; majorData: unknown; modalData: unknown };
  AllTestTypeData: TestTypeName[];
  AllTestErrorTag: ErrorTag[];

  // Adverts, messages
  tikuExtensionInfo: PageAdverts | null;
  unReadNum: UnreadCounts | 0;
  /** Of one reader: see `ownMessageTypes`. */
  advmsgTypeList: { reader: string; types: MessageType[] } | null;
  isRead: Count | false;
  receAddress: Partial<Address> | null;
  copyright: string;
  teachers: Teacher[];

  // Flags and what one screen leaves for another
  barHeight: number;
  isHotUpdatePending: boolean;
  /** Customer-service consultation by major. */
  consultationId: Record<string, { type: 1; value: string }>;
  /** Asks for the save-picture dialog. */
  isSavingPictures: { isState: true; inxImg: string } | null;
  /** Global adverts closed or viewed in this run, the latest first. */
  isGlobalModal: Id[];
  /** Of the order whose studies are to be suspended, or go on. */
  orderSuspendData: Suspension | null;
}

declare module '../../core/store/types' {
  interface State {
    app: AppState;
  }
}
