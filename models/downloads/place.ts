import { appConfig } from '../../core/settings';
import { fileTypes } from './records';

/** What is no percent-encoding stays as it is. */
const decode = (text: string) =>
  text.replace(/(%[\da-f]{2})+/gi, (part) => {
    try {
      return decodeURIComponent(part);
    } catch {
      return part;
    }
  });

/** Under which a lesson's file is kept: the address may not lead it to another folder. */
export function fileName(lessonId: string | number, address: string) {
  const [withoutQuery = ''] = address.split(/[?#]/, 1);
  return `${lessonId}-${decode(withoutQuery).split(/[/\\]/).at(-1)}`;
}

/** Within the phone's documents folder. */
export const lessonPath = (type: number, name: string) =>
  `${appConfig.downFolder}/course/${type === fileTypes.video ? 'video' : 'ppt'}/${name}`;
