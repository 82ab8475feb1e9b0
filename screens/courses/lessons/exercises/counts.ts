import { colors } from '../../../../components/theme';
import type { Lesson } from '../../../../services/lessons';

const byResult = ({ right_count, total_count }: Lesson) =>
  Number(right_count) === Number(total_count) ? colors.brand : colors.underWay;

export const homeworkColor = (lesson: Lesson) => (lesson.last_test_id ? byResult(lesson) : colors.text);

/** Follows the homework too, whatever was practised since. */
export const weakPointsColor = (lesson: Lesson) =>
  Number(lesson.has_homework_test_over) > 0 ? homeworkColor(lesson) : colors.text;
