export { reasonOf, tellFailure, tellReason } from './failure';
export { modelHide, modelShow, popupShow, type TipsProps } from './overlay';
export { showToast } from './toast';
