import { currencyDate } from '../../../core/dates';
import { useSelector } from '../../../core/store';
import { filterTeacherName } from '../../../models/app/lookups';
import type { Examples } from '../../../services/teaching';
import { LectureRow } from './LectureRow';
import { useLectures } from './watch';

/** The colon of 试讲示范 and that of its search differ. */
interface RowsProps {
  examples: Examples;
  colon: string;
}

export function TeacherRows({ examples, colon }: RowsProps) {
  const { open, opening } = useLectures('teacher');
  const teachers = useSelector((state) => state.app.teachers);
  return examples.teacher_example.map(({ id, example_title, teacher_id, create_time }) => (
    <LectureRow
      button="试讲示范"
      isOpening={id === opening}
      key={id}
      lines={[`主讲老师${colon}${filterTeacherName(teachers, teacher_id) ?? ''}`, currencyDate(create_time, 0)]}
      onPress={() => open(id)}
      title={example_title}
    />
  ));
}

export function StudentRows({ examples, colon }: RowsProps) {
  const { open, opening } = useLectures('student');
  return examples.good_speech_example.map(({ gs_id, test_title, user_nicename, end_time }) => (
    <LectureRow
      button="学员试讲"
      isOpening={gs_id === opening}
      key={gs_id}
      lines={[user_nicename && `试讲学员${colon}${user_nicename}`, currencyDate(end_time, 0)]}
      onPress={() => open(gs_id)}
      title={test_title}
    />
  ));
}
