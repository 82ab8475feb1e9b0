import type { Flag } from '../../../../services/records';
import type { Demonstration } from '../../../../services/teaching';

/** A task has its name before a colon at a line's end. */
function withoutName(demand: string) {
  const [, task] = demand.split(/[:：]\r?\n/);
  return task ?? demand;
}

/** What is taught in a demonstration, by a teacher or by a student whom a teacher comments; empty where that is missing. */
export function demonstrated(record: Demonstration, isComment: Flag) {
  const [title, demand, material] =
    Number(isComment) === 1
      ? [record.test_title, record.test_demand, record.test_material]
      : [record.example_title, record.example_demand, record.example_material];
  return { title: title ?? '', task: withoutName(demand ?? ''), material: material ?? '' };
}
