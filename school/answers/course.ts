import type { Answers } from '../asked.ts';
import { helperVideos } from '../data/helperVideos.ts';

export const course: Answers = {
  '/app/v4/getHelper': (asked) => helperVideos[asked.number('major_id')] ?? [],
};
