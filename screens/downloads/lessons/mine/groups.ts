import type { LessonGroupKey, LessonRecord } from '../../../../models/downloads/records';
import { sameId } from '../../../../models/ids';

export const isInGroup = (record: LessonRecord, group: LessonGroupKey) =>
  sameId(record.subject_id, group.subject_id) &&
  sameId(record.major_id, group.major_id) &&
  record.shift_name === group.shift_name;

/** The files of a stage, in the order in which they came. */
export function groupsOf(records: readonly LessonRecord[]) {
  const groups: [LessonRecord, ...LessonRecord[]][] = [];
  for (const record of records) {
    const group = groups.find(([first]) => isInGroup(record, first));
    if (group) group.push(record);
    else groups.push([record]);
  }
  return groups;
}

export const countOf = (records: readonly LessonRecord[], type: number) =>
  records.filter((record) => sameId(record.type, type)).length;

export function sizeOf(records: readonly LessonRecord[]) {
  const megabytes = records.reduce((sum, { size }) => sum + (Number(size) || 0), 0);
  return megabytes > 1024 ? `${(megabytes / 1024).toFixed(2)}G` : `${megabytes.toFixed(2)}M`;
}

/** The files of one kind, by their lessons' ids. */
export const filesOf = (records: readonly LessonRecord[], type: number) =>
  records.filter((record) => sameId(record.type, type)).sort((one, other) => Number(one.id) - Number(other.id));
