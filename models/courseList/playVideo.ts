import { push, type RouteParams } from '../../core/navigation';
import { dispatch } from '../../core/store';
import type { PlayedVideo } from './state';

/** Plays one video on a page of its own, with what the parameters say of it. The page takes the video from the store. */
export function playVideo(video: PlayedVideo, params: RouteParams['Player']) {
  dispatch({ type: 'courseList/updateState', payload: { currentObj: video } });
  dispatch(push('Player', { videoPath: video.url, videoName: video.title, ...params }));
}
