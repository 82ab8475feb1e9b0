import { useEffect, useRef, useState } from 'react';
import { formatCurrentTime } from '../../../core/dates';
import { getActiveRouteName, type RouteName, useFront } from '../../../core/navigation';
import { getState } from '../../../core/store';
import { currentStudent, type Student } from '../../../models/app/currentStudent';
import { userTaskSaveTime } from '../../../services/tasks';

/** Back from these, study on the list starts anew; whatever else lies over it belongs to the same stretch. */
const restarts: RouteName[] = [
  'TaskCalendarView',
  'TaskDetailsView',
  'TasksKnowledgeReportView',
  'TikuChapterall',
  'TikuExamtest',
  'ExamPaper',
];

const frontName = () => getActiveRouteName(getState().router);

function record(type: 'start' | 'end', { userId, subjectId }: Student) {
  const time = { user_id: userId, subject_id: subjectId, time_value: formatCurrentTime(), type };
  userTaskSaveTime(time).catch(console.log);
}

/** Tells the school how long the student is at the tasks. */
export function useStudyTime() {
  const front = useFront();
  const [student] = useState(currentStudent);
  const isDue = useRef(true);

  useEffect(() => {
    if (!front) return;
    if (isDue.current) record('start', student);
    return () => {
      isDue.current = restarts.some((name) => name === frontName());
    };
  }, [front, student]);
  useEffect(() => () => record('end', student), [student]);
}
