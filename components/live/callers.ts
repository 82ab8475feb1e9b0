import type { RouteParams } from '../../core/navigation';
import { getState } from '../../core/store';
import type { Id } from '../../services/records';

/** What opens the lessons of a course, and what the player and the live room learn from it besides the lesson. */
export interface Caller {
  room: { courseId: Id; oldShiftId: Id; [field: string]: unknown };
  /** The player of a recording, and of a lesson that was never live. */
  replay: Partial<RouteParams['VideoPlayer']>;
  recorded: Partial<RouteParams['VideoPlayer']>;
}

/** What is read of a lesson list's parameters. */
interface Stage {
  courseIndexId: Id;
  courseIndexName: string;
  lastCourseId: Id;
  softName: string;
  shiftid: Id;
  oldShiftId: Id;
  stageid: Id;
  stageName: string;
}

/** The list of a stage's lessons. */
export function lessonListAsCaller(stage: Stage): Caller {
  const { courseIndexId, courseIndexName, lastCourseId, softName, shiftid, oldShiftId, stageid, stageName } = stage;
  const room = {
    sourcePage: 'courseList',
    isOpen: 0,
    courseId: lastCourseId,
    courseIndexId,
    courseIndexName,
    softName,
    shiftId: shiftid,
    oldShiftId,
    stageName,
  };
  const player = { ...room, stageId: stageid };
  return { room, replay: player, recorded: player };
}

/** What is read of the lesson that a student had last. */
interface LastLesson {
  course_id: Id;
  course_name: string;
  shift_id: Id;
  old_shift_id: Id;
  stage_id: Id;
  stage_name: string;
}

/** The learning centre, where the student goes on with the last lesson. */
export function learningCentreAsCaller(last: LastLesson): Caller {
  const shift = {
    sourcePage: 'courseIndex',
    courseId: last.course_id,
    shiftId: last.shift_id,
    oldShiftId: last.old_shift_id,
  };
  const player = { ...shift, courseIndexId: last.course_id, stageId: last.stage_id };
  // Analytics counts live lessons that are opened here under names of their own.
  const forecast = `${getState().app.currentMajor.subjectName}直播预告`;
  const stageName = `${forecast}stage_name`;
  return {
    room: { ...shift, isOpen: 0, courseIndexName: `${forecast}course_name`, stageName },
    replay: { ...player, courseIndexName: `${forecast}courseName`, stageName },
    recorded: { ...player, courseIndexName: last.course_name, stageName: last.stage_name },
  };
}
