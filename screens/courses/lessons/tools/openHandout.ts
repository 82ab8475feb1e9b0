import type { LessonListParams } from '../params';
import type { Lesson } from '../records';

export function openHandout(_lesson: Lesson, _listparams: LessonListParams) {}
