import { fileTypes } from '../../../models/downloads/records';

/** Of a video and of a handout: before it is on the phone, and then. */
export const filePictures = {
  [fileTypes.video]: [
    require('../../../app/assets/images/downloads/video.png'),
    require('../../../app/assets/images/downloads/videoDone.png'),
  ],
  [fileTypes.handout]: [
    require('../../../app/assets/images/downloads/handout.png'),
    require('../../../app/assets/images/downloads/handoutDone.png'),
  ],
} as const;
