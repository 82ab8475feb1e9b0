import { students } from './data/students.ts';
import type { User } from './school.ts';

const placesShown = 12;

/** The student's days in figures; an empty list before the first. */
export function clockInData(days: number[], { image_icon, user_nicename, user_phone }: User) {
  if (days.length === 0) return [];
  let run = 0;
  let longest = 0;
  for (const day of days.toSorted((one, other) => one - other)) {
    run = days.includes(day - 1) ? run + 1 : 1;
    longest = Math.max(longest, run);
  }
  return { image_icon, user_nicename, user_phone, clock_in_count: days.length, max_continuity_count: longest };
}

/** The students with the most days in a row and, in the second table, in all; the student's own place in both. */
export function ranking(own: ReturnType<typeof clockInData>) {
  const table = (days: 'max_continuity_count' | 'clock_in_count') => {
    const rows = [...students, ...[own].flat()]
      .sort((one, other) => other[days] - one[days])
      .map((row, index) => ({ ...row, rank: index + 1 }));
    return [rows.find(({ user_phone }) => 'user_phone' in own && user_phone === own.user_phone) ?? {}, rows] as const;
  };
  const [my_rank, rank] = table('max_continuity_count');
  const [my_rank_table_2, rank_table_2] = table('clock_in_count');
  return {
    my_rank,
    rank: rank.slice(0, placesShown),
    my_rank_table_2,
    rank_table_2: rank_table_2.slice(0, placesShown),
  };
}

export const noRanking = { my_rank: {}, rank: [], my_rank_table_2: {}, rank_table_2: [] };
