import { appConfig } from '../../core/settings';
import type { AppState } from './state';

/** The setting lists `major:code` pairs. */
const consultationId = Object.fromEntries(
  appConfig.consultationCodes
    .split(' ')
    .map((pair) => pair.split(':'))
    .map(([major, value = '']) => [major, { type: 1 as const, value }]),
);

export const initialState: AppState = {
  access_token: null,
  refresh_token: null,
  user: {},
  loginTimeGlobal: null,
  anonymousId: '',

  currentMajor: {
    collectId: null,
    collectName: '',
    majorId: null,
    majorName: '',
    subjectId: null,
    subjectName: '',
    freeCourse: null,
  },
  majorWithSubjectMsg: [],
  AllMajorInfo: [],
  formatMajorInfo: { status: false, majorData: null, modalData: null },
  AllTestTypeData: [],
  AllTestErrorTag: [],

  tikuExtensionInfo: null,
  unReadNum: 0,
  advmsgTypeList: null,
  isRead: false,
  receAddress: null,
  copyright: '',
  teachers: [],

  barHeight: 20,
  isHotUpdatePending: true,
  consultationId,
  isSavingPictures: null,
  isGlobalModal: [],
  orderSuspendData: null,
};
