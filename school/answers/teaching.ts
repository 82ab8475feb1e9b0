/*
 * Serves the calls around trial lectures: looking up questions, recording a video, handing in a
 * lecture and reading the comment on it. Practice is handed in directly by question id, while an
 * exam needs getExam first, because submitExam looks up the draw that getExam left in `drawn`.
 * Both ways end in handIn, with 1 for practice and 2 for an exam, and the same numbers choose the
 * allowance. The state lives in asked.school.lectures, so calls of different students work on the
 * same collections.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { lectureQuestions } from '../data/lectureQuestions.ts';
import { closedSubjects, notices } from '../data/lectures.ts';
import { allowanceOf, candidate, commentOn, findQuestion, handIn, lecturesOf, practiceId } from '../lectures.ts';
import { timeText } from '../times.ts';
import { demonstrations, lecturesOn } from './demonstrations.ts';

/**
 * Gives the question's texts under the client's field names, ready to be spread into the replies
 * of practice, exam and taskDetail.
 */
const questionText = (id: number) => {
  const { title, demand, material } = findQuestion(id);
  return { test_title: title, test_demand: demand, test_material: material };
};

const opening = (subject: number) => ({
  is_open: closedSubjects.includes(subject) ? '0' : '1',
  open_message: notices[subject] ?? '',
});

/**
 * The double negation turns a missing forExams into false, so unflagged questions count as
 * practice ones; a bare comparison with false would drop them.
 */
const questionsIn = (subject: number, forExams = false) =>
  lectureQuestions.filter((question) => question.subject === subject && !!question.forExams === forExams);

/** The questions in order, with what the student handed in on each. */
function practice(asked: Asked) {
  const subject = asked.number('subject_id');
  // Keeps exam lectures (kinds 2) out, so a question handed in only during an exam still shows as
  // open in practice.
  const own = lecturesOf(asked.school, candidate(asked), subject).filter(({ kinds }) => kinds === 1);
  return {
    ...opening(subject),
    number_info: allowanceOf(asked, subject, 1),
    questions: questionsIn(subject).map(({ id, label }) => {
      // Stays undefined when nothing was handed in, which gives an empty task_id and status 0
      // below.
      const task = own.find(({ question }) => question === id)?.id;
      return {
        id,
        ...questionText(id),
        task_id: task ?? '',
        status: task ? 1 : 0,
        labels: label ? [{ label_name: label }] : [],
      };
    }),
  };
}

/** Draws one question after the other. */
function exam(asked: Asked) {
  const subject = asked.number('subject_id');
  const student = candidate(asked);
  const { drawn } = asked.school.lectures;
  const { total_count, use_count } = allowanceOf(asked, subject, 2);
  const questions = questionsIn(subject, true);
  // The number of draws so far, by all students and in all subjects, picks the question: with 3
  // questions and 4 earlier draws, 4 % 3 gives index 1. An empty list gives NaN as index and so
  // undefined, which the next line catches.
  const question = questions[drawn.size % questions.length];
  // Both refusals are ordinary replies with code 0, not a thrown Refusal. They come before the
  // draw is stored, so a refused call does not move the sequence on.
  if (!question || use_count >= total_count) return { code: 0, msg: question ? '您的实战模拟次数已用完' : '暂无试题' };
  // The first draw gets 4001, the fifth 4005. Ids stay unique only as long as nothing is removed
  // from `drawn`.
  const task_id = 4001 + drawn.size;
  // Remembers who drew which question; submitExam takes the question from here and not from the
  // request.
  drawn.set(task_id, { student, question: question.id });
  return { code: 1, task: { task_id, id: question.id, ...questionText(question.id) } };
}

function taskDetail(asked: Asked) {
  const { handedIn } = asked.school.lectures;
  // The student is part of the search, so another student's lecture gets the same refusal as an
  // unknown id.
  const lecture = handedIn.find(({ id, student }) => id === asked.number('id') && student === asked.account.user.id);
  if (!lecture) throw new Refusal('没有这次试讲');
  return {
    task: {
      id: lecture.id,
      ...questionText(lecture.question),
      content: commentOn(asked.school, lecture)?.text ?? null,
      good_status: lecture.isGood ? '1' : '0',
      teaching_plan_url: lecture.plan,
      video_url: lecture.video,
    },
    good_speech_list: lecturesOn(lecture.question),
  };
}

/** The server of the trial lectures; it knows a user by the subject that was registered last. */
export const teaching: Answers = {
  ...demonstrations,
  '/?s=JZApp.User.AddUser': (asked) => {
    const id = asked.number('u_id');
    return { users: { id: practiceId(id), u_id: id, subject_id: asked.number('subject_id'), teacher_id: 1 } };
  },
  '/?s=JZApp.DpApp.getOrder': practice,
  '/?s=JZApp.DpApp.getExamCount': (asked) => {
    candidate(asked);
    const subject = asked.number('subject_id');
    return { ...opening(subject), ...allowanceOf(asked, subject, 2) };
  },
  '/?s=JZApp.DpApp.getExam': exam,
  '/?s=JZApp.Task.getTaskTemp': (asked) => {
    const { recorded } = asked.school.lectures;
    candidate(asked);
    const recording = asked.number('recordid');
    // Recordings 0 and 1 are refused along with negative numbers; 2 is the lowest whole number
    // that passes.
    if (!(recording > 1)) throw new Refusal('没有这段录制的视频');
    // Derived from the recording alone: 7 gives 880007, and asking again for 7 gives the same id.
    const id = 880_000 + recording;
    recorded.add(id);
    return { id };
  },
  '/?s=JZApp.Task.AddTask': (asked) => {
    candidate(asked);
    return handIn(asked, findQuestion(asked.number('question_id')), 1);
  },
  '/?s=JZApp.DpApp.submitExam': (asked) => {
    const task = asked.school.lectures.drawn.get(asked.number('task_id'));
    // An unknown task_id leaves task undefined, which differs from the user's id too, so this one
    // check covers both a missing draw and someone else's.
    if (task?.student !== asked.account.user.id) throw new Refusal('没有这次模拟');
    return handIn(asked, findQuestion(task.question), 2);
  },
  '/?s=JZApp.Task.GetTaskList': (asked) => ({
    tasks: lecturesOf(asked.school, candidate(asked), asked.number('subject_id')).map((lecture) => {
      // Without a comment remark_time is an empty string, so the list shows which lectures still
      // wait for one.
      const comment = commentOn(asked.school, lecture);
      return {
        id: lecture.id,
        kinds: `${lecture.kinds}`,
        test_title: findQuestion(lecture.question).title,
        remark_time: comment ? timeText(comment.time) : '',
      };
    }),
  }),
  '/?s=JZApp.DpApp.getTaskDetail': taskDetail,
};
