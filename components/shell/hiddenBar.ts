import { observable } from '../../core/observable';

/** Whether the screen in front hides the phone's status bar. */
export const hiddenBar = observable(false);
