import { useState } from 'react';
import { handleCustomerService } from '../../../../components/customerService';
import { HomeworkModel } from '../../../../components/dialogs/HomeworkModel';
import { getCurrentTimeState } from '../../../../core/dates';
import { useParams } from '../../../../core/navigation';
import type { Lesson } from '../../../../services/lessons';
import { FootEntry } from '../FootEntry';
import { useLessonActions } from '../LessonActions';
import { homeworkColor } from './counts';
import { openHomework } from './openExercises';

/** Why the homework stays closed. */
const reminders = {
  noRight: {
    ModelText: '您没有使用权限！',
    btnText: '联系客服',
    lead: () => void handleCustomerService('课程列表页'),
  },
  notOver: { ModelText: '课程结束后，开放本节课后作业练习！', btnText: '我知道了', lead: undefined },
};

function reminderFor({ has_home_work_privilege, start_time, end_time }: Lesson) {
  if (!(Number(has_home_work_privilege) > 0)) return reminders.noRight;
  if (getCurrentTimeState(start_time, end_time) !== 'end') return reminders.notOver;
}

export function HomeworkEntry({ lesson }: { lesson: Lesson }) {
  const { ensureSignedIn, asOf } = useLessonActions();
  const listparams = useParams<'Livelist'>();
  const [reminder, setReminder] = useState<ReturnType<typeof reminderFor>>();
  const close = () => setReminder(undefined);
  const press = () => {
    if (!ensureSignedIn()) return;
    const reason = reminderFor(lesson);
    if (reason) setReminder(reason);
    else openHomework(lesson, listparams, asOf);
  };
  return (
    <>
      <FootEntry
        color={homeworkColor(lesson)}
        count={[lesson.right_count, lesson.total_count]}
        icon="shangchuanzuoye"
        onPress={press}
        text="课后作业"
      />
      <HomeworkModel
        {...reminder}
        btnPressFun={() => () => {
          close();
          reminder?.lead?.();
        }}
        isShowModal={!!reminder}
        onModalClose={close}
      />
    </>
  );
}
