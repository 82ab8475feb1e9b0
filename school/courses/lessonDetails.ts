import { teachers } from '../data/teachers.ts';
import { teacherOf } from './lessons.ts';

/** A teacher as the pages of lessons introduce him. */
export function teacherInfo(place: number) {
  const { id, content } = teachers[place - 1] ?? {};
  return { id, ...teacherOf(place), content };
}

/** The mini programs of the learning guides, by major; those of major 2 serve the majors without one. */
export const guides = [
  { major_id: 2, mini_link: 'gh_000000000000,0,pages/guide/guide?major=2' },
  { major_id: 3, mini_link: 'gh_000000000000,0,pages/guide/guide?major=3' },
];
