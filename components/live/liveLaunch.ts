import { hidePhone } from '../../core/hidePhone';
import { showToast } from '../../core/messages';
import { push, type RouteParams, useFrontCheck } from '../../core/navigation';
import type { Reply } from '../../core/requests/types';
import { dispatch, getState } from '../../core/store';
import { clientId } from '../../models/app/clientId';
import { newUserRights, powerId } from '../../models/app/rights';
import { sameId } from '../../models/ids';
import { getPublicLiveCloudUserAccess, type LiveCloudAccess } from '../../services/lessons';
import type { Flag, Id } from '../../services/records';
import type { OnFailure } from '../loading/useLoaded';
import { useSubmission } from '../useSubmission';
import { useWaitingSign } from '../useWaitingSign';
import type { LivePart } from './liveTime';

/** A lesson as it is entered; `courseLive` and `publicLive` make one. */
export interface LiveLesson {
  /** Its room in the live cloud. */
  classroom: Id | null | undefined;
  /** The page of the room, at the address that the live cloud gives. */
  address: (liveUrl: string) => string;
  /** What the room is told, besides what holds for all of them. */
  room: Partial<RouteParams['LiveWebview']>;
  playReplay: (url: string, access: LiveCloudAccess, part: LivePart) => void;
  onRoom?: (part: LivePart) => void;
  /** Said where the live cloud has neither a room nor a recording. */
  nothingThere: string;
}

/** Asks the live cloud to let the user into a room, or to its recording. */
export function askForAccess(room: Id | null | undefined, part: LivePart) {
  const { id = '', user_nicename, user_phone, image_icon } = getState().app.user;
  return getPublicLiveCloudUserAccess({
    id,
    nickname: user_nicename || hidePhone(user_phone),
    role: 'user',
    course_id: room,
    avatar: image_icon,
    ...(part === '回放课' && { playback: 'pd' }),
  });
}

/** The new live service wants to know who comes, and to what; the old one, that it is a phone. */
export function roomAddress(
  liveUrl: string,
  isNewLive: Flag | undefined,
  lesson: Record<string, Id | null | undefined>,
) {
  if (!sameId(Number(isNewLive), 1)) return `${liveUrl}&app=2`;
  const { app } = getState();
  const query = {
    user_id: app.user.id,
    major_id: app.currentMajor.majorId,
    ...lesson,
    client_id: clientId(),
    power_id: powerId(newUserRights(app)),
  };
  return (
    liveUrl +
    Object.entries(query)
      .map(([name, value]) => `&${name}=${value}`)
      .join('')
  );
}

function openRoom(liveUrl: string, { address, room, onRoom }: LiveLesson, part: LivePart) {
  onRoom?.(part);
  const playback = part === '回放课' ? 'pd' : null;
  dispatch(
    push('LiveWebview', {
      type: 'course',
      path: address(liveUrl),
      videoType: part,
      isLiveStatus: 1,
      playback,
      ...room,
    }),
  );
}

/** Whatever the live cloud has decides: a recording is played, else the room opens. */
function open(access: LiveCloudAccess, lesson: LiveLesson, part: LivePart) {
  const { video_url, liveUrl } = access;
  if (video_url) lesson.playReplay(video_url, access, part);
  else if (liveUrl) openRoom(liveUrl, lesson, part);
  else showToast({ msg: lesson.nothingThere });
}

interface Outcome {
  /** The live cloud has answered. */
  onAnswer?: () => void;
  onFailure?: OnFailure;
}

export const nothingToPlay = '暂无法播放,请联系客服';
const tellNothing = () => showToast({ msg: nothingToPlay });

/**
 * Takes the student into a live lesson, or to its recording. Until the live cloud has answered, another lesson is not
 * entered, and who has left the page by then stays where they are and hears nothing of a failure.
 */
export function useLiveLaunch() {
  const { isSending, submit } = useSubmission();
  useWaitingSign(isSending);
  const isInFront = useFrontCheck();
  const enter = (lesson: LiveLesson, part: LivePart, { onAnswer, onFailure = tellNothing }: Outcome = {}) =>
    void submit(() => askForAccess(lesson.classroom, part), {
      isDone: (reply: Reply<LiveCloudAccess>) => !!reply?.data,
      onDone: onAnswer,
      leadOn: (access = {}) => open(access, lesson, part),
      onFailure(reply, error) {
        if (isInFront()) onFailure(reply, error);
      },
    });
  return { isEntering: isSending, enter };
}
