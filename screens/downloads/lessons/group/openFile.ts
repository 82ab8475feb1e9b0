import { routerNavigate } from '../../../../core/pages';
import { playVideo } from '../../../../models/courseList/playVideo';
import { fileTypes, type LessonRecord } from '../../../../models/downloads/records';
import { files } from '../../../../platform/files';

async function play({ path, chapter_name: title }: LessonRecord, isInFront: () => boolean) {
  // A file that is gone has no address: the player says so.
  const url = await files.address(path).catch(() => '');
  // The first tap of a double tap has opened the player meanwhile.
  if (isInFront()) playVideo({ url, title }, { pageType: 'oaDownFileList', videoType: 'locaVideo', videoPath: path });
}

const read = ({ path, chapter_name }: LessonRecord) =>
  routerNavigate('DownDetail', { pdfPath: path, pdfName: chapter_name, isPage: 'courseDown' }, '查看pdf');

/** Plays a video of the phone, or shows a handout, while the list is in front. */
export const openFile = (file: LessonRecord, isInFront: () => boolean) =>
  file.type === fileTypes.video ? void play(file, isInFront) : read(file);
