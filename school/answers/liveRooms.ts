/*
 * Decides what a student gets on entering a live room: a refusal, the address of the room's page,
 * or a recording. The choice depends on the present time against the lesson's span and on whether
 * playback was asked for.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { spanOf } from '../courses/clock.ts';
import { lessonInRoom } from '../courses/lessons.ts';
import { publicLessonInRoom } from '../courses/publicLessons.ts';
import { lessonVideo } from '../questions.ts';

/** Rooms open so long before their lesson. */
const early = 5 * 60_000;

/**
 * A lesson without a time is refused just like an unknown room, since no span could be worked out
 * for it.
 */
function roomAsked(asked: Asked) {
  const room = asked.number('course_id');
  const lesson = lessonInRoom(room) ?? publicLessonInRoom(room);
  if (!lesson?.when) throw new Refusal('没有这间直播间');
  return { lesson, ...spanOf(asked.school, lesson.when) };
}

export const liveRooms: Answers = {
  '/app/Course/getPublicLiveCloudUserAccess': (asked) => {
    const { lesson, start, end } = roomAsked(asked);
    const names = { lesson_name: lesson.name, course_name: lesson.name };
    const liveUrl = `/pages/live-room?room=${asked.number('course_id')}`;
    // This check comes before the one for playback and so holds for both. A lesson at 19:00 lets
    // students in from 18:55.
    if (Date.now() < start - early) throw new Refusal('直播还没有开始');
    if (asked.optional('playback') !== 'pd') return { ...names, liveUrl };
    if (Date.now() < end) throw new Refusal('直播还没有结束');
    // The recording may take a while, and then there is nothing to open.
    if ('noVideo' in lesson && lesson.noVideo) return names;
    // The lesson may be of either of two types, and not both need have this field, hence the test
    // with 'in'. An old room replays on its own page instead of giving a video address.
    if ('isOldRoom' in lesson && lesson.isOldRoom) return { ...names, liveUrl: `${liveUrl}&playback=pd` };
    return { ...names, video_url: lessonVideo, download_url: `${lessonVideo}?room=${asked.number('course_id')}` };
  },
};
