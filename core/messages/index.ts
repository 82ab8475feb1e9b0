export { reasonOf, tellFailure, tellLost, tellReason, withReason } from './failure';
export { modelHide, modelShow, popupShow, type TipsProps } from './overlay';
export { showToast } from './toast';
