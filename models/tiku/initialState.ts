import type { TikuState } from './state';

export const initialState: TikuState = {
  testTime: true,
  testTimeState: { totalTime: 0, remainingTime: 0, takeTime: 0 },
  chapter: { chapterList: '' },
  chapterListReportStartTime: null,
  chapterListReportPeriodReport: null,
  testSetup: {
    isSetup: false,
    isModal: false,
    nightPattern: false,
    isToggle: true,
    chapterToggle: false,
    errToggle: false,
    chapterAutoAnalysis: false,
    errAutoAnalysis: false,
    isKnowledgeSwitch: false,
    fontSize: 16,
  },
  chapterTestRecord: null,
  notDoneTaskCount: 0,
  learningHelperData: null,
};
