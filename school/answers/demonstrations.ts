/*
 * Serves model lectures by teachers and by students, as lists narrowed by subject and title and as
 * single lectures. A lecture holds only the number of its question, so title, demand and material
 * are looked up through findQuestion each time. lecturesOn shapes students' lectures for its
 * importers and for GetSpeech alike, so a change to its fields shows in both.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { studentsLectures, teachersLectures } from '../data/lectures.ts';
import { findQuestion } from '../lectures.ts';
import { dayText } from '../times.ts';

/**
 * Lectures store their age in days, so the date shown moves along with the clock: an age of 3
 * gives the date 72 hours ago.
 */
const daysAgo = (days: number) => dayText(Date.now() - days * 86_400_000);

/** Those of the subject whose title has the words searched for, if any. */
const isAsked =
  (asked: Asked) =>
  ({ question }: { question: number }) => {
    const { subject, title } = findQuestion(question);
    // Subject and title are those of the question, so the words searched for are not matched
    // against the name of a student or teacher.
    return subject === asked.number('subject_id') && title.includes(asked.optional('search_str'));
  };

function find<T extends { id: number }>(asked: Asked, lectures: T[]) {
  // Only the list passed in is searched, so a teacher's lecture and a student's may share a number
  // without being confused.
  const lecture = lectures.find(({ id }) => id === asked.number('id'));
  if (!lecture) throw new Refusal('该视频已下架');
  return lecture;
}

/** The excellent lectures of students on a question. */
export const lecturesOn = (asked: number) =>
  studentsLectures
    .filter(({ question }) => question === asked)
    .map(({ id, question, video, plan, comment }) => {
      const { title, label, demand, material } = findQuestion(question);
      return {
        id,
        test_title: title,
        test_demand: demand,
        test_material: material,
        label: label ? [{ label_name: label }] : [],
        video_url: video,
        teaching_plan_url: plan,
        content: comment,
      };
    });

/** Lectures to learn from. */
export const demonstrations: Answers = {
  '/?s=JZApp.DpApp.getExample': (asked) => ({
    teacher_example: teachersLectures.filter(isAsked(asked)).map(({ id, question, teacher, days }) => ({
      id,
      example_title: findQuestion(question).title,
      teacher_id: teacher,
      create_time: daysAgo(days),
    })),
    good_speech_example: studentsLectures.filter(isAsked(asked)).map(({ id, question, name, days }) => ({
      gs_id: id,
      test_title: findQuestion(question).title,
      user_nicename: name,
      end_time: daysAgo(days),
    })),
  }),
  '/?s=JZApp.TeacherExample.GetExample': (asked) => {
    const { id, question, video, plan } = find(asked, teachersLectures);
    const { title, demand, material } = findQuestion(question);
    return {
      example: {
        id,
        example_title: title,
        example_demand: demand,
        example_material: material,
        video_url: video,
        teaching_plan_url: plan,
      },
    };
  },
  '/?s=JZApp.GoodSpeech.GetSpeech': (asked) => {
    const { id, question } = find(asked, studentsLectures);
    // find has already refused unknown numbers, and its `question` is what lecturesOn filters by,
    // so the lecture is among the results and `example` is filled.
    return { example: lecturesOn(question).find((lecture) => lecture.id === id) };
  },
};
