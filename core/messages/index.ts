export { reasonOf, tellFailure, tellLost, tellReason, withReason } from './failure';
export { modelHide, modelShow, popupShow, type TipsProps } from './overlay';
export { signInEnd } from './signInEnd';
export { showToast } from './toast';
