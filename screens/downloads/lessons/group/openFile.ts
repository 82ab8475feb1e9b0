import { push } from '../../../../core/navigation';
import { routerNavigate } from '../../../../core/pages';
import { dispatch } from '../../../../core/store';
import { fileTypes, type LessonRecord } from '../../../../models/downloads/records';
import { files } from '../../../../platform/files';

async function play({ path, chapter_name: title }: LessonRecord, isInFront: () => boolean) {
  // A file that is gone has no address: the player says so.
  const url = await files.address(path).catch(() => '');
  // The first tap of a double tap has opened the player meanwhile.
  if (!isInFront()) return;
  dispatch({ type: 'courseList/updateState', payload: { currentObj: { url, title } } });
  dispatch(push('Player', { pageType: 'oaDownFileList', videoType: 'locaVideo', videoPath: path, videoName: title }));
}

const read = ({ path, chapter_name }: LessonRecord) =>
  routerNavigate('DownDetail', { pdfPath: path, pdfName: chapter_name, isPage: 'courseDown' }, '查看pdf');

/** Plays a video of the phone, or shows a handout, while the list is in front. */
export const openFile = (file: LessonRecord, isInFront: () => boolean) =>
  file.type === fileTypes.video ? void play(file, isInFront) : read(file);
