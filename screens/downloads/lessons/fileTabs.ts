import { fileTypes } from '../../../models/downloads/records';

export const fileTabs = [
  { id: fileTypes.video, text: '视频' },
  { id: fileTypes.handout, text: '讲义' },
];
