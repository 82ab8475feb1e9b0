import { picture } from '../../core/settings';

const paths = {
  test: '/rn/app/tiku/TipsModelTest.png',
  delete: '/rn/app/tiku/syncTranscript/tipsModel_del.png',
  tips: '/rn/app/tiku/exclamationPoint.png',
};

/** The picture at the top of a tips dialog; any other name gives the exclamation point. */
export const tipPicture = (name?: string) => picture(name === 'test' || name === 'delete' ? paths[name] : paths.tips);
