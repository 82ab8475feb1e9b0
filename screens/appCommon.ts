// What many screens use, in one list. For screens that are loaded when first opened; nothing that runs at start
// imports it.

import { base64 } from '../core/base64';
import { courseCounts, deepCopy, getSomeData, sortByChapterId } from '../core/collections';
import { MarketingAuth, systemAuth } from '../models/app/rights';

export { advJump } from '../components/adverts/jump';
export { Card } from '../components/Card';
export { arouseWeChat, checkIsInstallWeChat } from '../components/customerService';
export { useBriefNote } from '../components/dialogs/useBriefNote';
export { testScoring, typeName as filterTestType } from '../components/question/rules';
export {
  filterArticle,
  filterDom,
  filterDomWithColor,
  filterDomWithWidth,
  filterInformationArticle,
  filterInterviewWithWidth,
} from '../components/richText/filters';
export { rnSensorsAnalytics } from '../core/analytics';
export {
  filterDataisNull,
  filterDataWithNull,
  filterDicisEmpty,
  regularUserPassWord,
  regularUserPhone,
} from '../core/checks';
export {
  currencyDate,
  filLiveState,
  filterDay,
  filterStringWithTime,
  filterTimeStampToString,
  formatCurrentTime,
  UTimeFormatg,
} from '../core/dates';
export { delay } from '../core/delay';
export {
  checkFile,
  checkFolder,
  getFSInfoTest,
  readFile,
  removeFile,
  removeRepeatData,
  writeFile,
  writeFileCover,
} from '../core/downloads';
export { filterFileToUnit } from '../core/fileSize';
export { filterGoodsBuyName, filterGoodsMarketName } from '../core/goods';
export { showToast } from '../core/messages';
export { back, getActiveRouteName, navigate, push, reset } from '../core/navigation';
export { routerNavigate, routerNavigateLogin } from '../core/pages';
export {
  adverRequest,
  answerRequest,
  commentRequest,
  contentRequest,
  courseRequest,
  getCollegesRequest,
  glRequest,
  goodsRequest,
  loginRequest,
  newOrderRequest,
  systemRequest,
  teachGoodsRequest,
  tikuRequest,
  wxRequest,
} from '../core/requests';
export { checkLocalIsHaveToken, filterTokenGoLogin, local } from '../core/storage';
export { appStore, createAction, useSelector } from '../core/store';
export { appVersionCtrl } from '../core/updates';
export { addGroupStatistics } from '../models/app/groupStatistics';
export { filterTeacherName } from '../models/app/lookups';
export { newUserRights, userJurisdiction } from '../models/app/rights';
export { pickImageByCamera, pickImageByGallery, pickImageByGalleryMany, videoByPicker } from '../platform/pickers';

export const commentFuns = {
  deepCopy,
  sortByChapterId,
  getSomeData,
  systemAuth,
  MarketingAuth,
  courseCounts,
  Base64: base64,
};
