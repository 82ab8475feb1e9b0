/*
 * Answers for the teachers' pages: who is featured, their goods, articles and blessings, and the
 * writing of a blessing. Most routes first turn the request into a place with placeAsked, the
 * number under which teacherPages holds the page. New blessings go into the school's shared list,
 * and blessingsOf puts them before generated earlier ones once the waiting time is over. The
 * answers are split into three groups because three servers give them.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { coursesOf, lessonsIn, teacherOf } from '../courses/lessons.ts';
import { books } from '../data/books.ts';
import { courseGoods } from '../data/goods.ts';
import { findMajor } from '../data/majors.ts';
import { students } from '../data/students.ts';
import { blessings, majorsWithoutTeachers, teacherPages } from '../data/teacherPages.ts';
import { teachers } from '../data/teachers.ts';
import { goodsOf } from '../mall/shelves.ts';
import { holdsContacts } from '../messages/checks.ts';
import { findAccount } from '../school.ts';
import { timeText } from '../times.ts';
import { articlesBy, pageAt } from './articlePages.ts';

const day = 86_400_000;

/** The account under which a guest is known. */
const guestAccount = 13;

/** A teacher's place; a guest is asked for by his account. */
function placeAsked(asked: Asked) {
  // An empty teacher_id also falls through to the account, as a guest is featured with an empty
  // one. With neither, the number matches no page and the request is refused.
  const id = Number(asked.optional('teacher_id') || asked.optional('account_id'));
  // Places count from 1 and the list from 0: a guest at index 4 has place 5.
  const place = id === guestAccount ? teachers.findIndex((_, at) => teacherPages[at + 1]?.isGuest) + 1 : id;
  const page = teacherPages[place];
  if (!page) throw new Refusal('没有这位老师');
  return { place, page };
}

const majorsOf = (ids: number[]) => ids.map((id) => ({ id, alias_name: findMajor(id)?.name ?? '' }));

function featured(major: number) {
  if (majorsWithoutTeachers.includes(major)) return [];
  return teachers.flatMap(({ id, content }) => {
    const page = teacherPages[id];
    // A page with an empty list of majors is shown under every major, except those that have no
    // teachers at all.
    if (!page || (page.majors.length > 0 && !page.majors.includes(major))) return [];
    // A guest goes out without a teacher_id, so his page can only be asked for by account_id,
    // which placeAsked understands.
    return {
      id: page.isGuest ? 0 : 70 + id,
      teacher_id: page.isGuest ? '' : id,
      account_id: page.accounts?.[0] ?? 0,
      ...teacherOf(id),
      content,
      majors: majorsOf(page.majors),
    };
  });
}

const earlierBlessings = (place: number) =>
  Array.from({ length: teacherPages[place]?.blessings ?? 0 }, (_, turn) => {
    // Both the student and the text wrap around their lists, and the place shifts the start, so
    // teachers do not all open with the same ones.
    const student = students[(turn + place) % students.length];
    // The ids follow from place and turn: place 3 and turn 4 make 3004. The dates move along with
    // the clock, one day ago for turn 0, four for turn 1 and seven for turn 2, so the newest comes
    // first.
    return {
      id: place * 1000 + turn,
      image_icon: student?.image_icon ?? '',
      user_nicename: student?.user_nicename || `学员${student?.user_phone.slice(-4)}`,
      create_time: timeText(Date.now() - (turn * 3 + 1) * day),
      istop: turn < 2 ? '0' : '1',
      content: blessings[(turn + place - 1) % blessings.length] ?? '',
    };
  });

/** Those written since the school opened are shown when it has read them. */
const blessingsOf = ({ school }: Asked, teacher: number) => [
  ...school.blessings
    .filter((blessing) => blessing.teacher === teacher && blessing.time + school.answersAfter <= Date.now())
    .map(({ id, student, text, time }) => {
      // If no account is found for the writer, the blessing is still shown, with an empty name and
      // picture.
      const user = findAccount(school, student)?.user;
      return {
        id,
        image_icon: user?.image_icon ?? '',
        user_nicename: user?.user_nicename ?? '',
        create_time: timeText(time),
        istop: '1',
        content: text,
      };
    }),
  ...earlierBlessings(teacher),
];

/** The courses that a student has with a teacher. */
const classesWith = ({ account }: Asked, teacher: number) =>
  [31, 32, 33, 21]
    .flatMap((subject) => coursesOf(account, subject))
    .filter(({ shifts }) =>
      shifts.some(({ stages }) => stages.flatMap(lessonsIn).some((lesson) => lesson.teacher === teacher)),
    )
    .map(({ id, name }) => ({ id, course_name: name }));

/** The gateway's part of the teachers' pages. */
export const teacherAnswers: Answers = {
  '/course/app/mainTeacher/indexShow': (asked) => ({ teacher_list: featured(asked.number('major_id')) }),
  '/course/app/Teacher/getTeacherInfo': (asked) => {
    const { place, page } = placeAsked(asked);
    const { teacher_name, face_url } = teacherOf(place);
    // The page's own text goes before the one in the list of teachers. The total counts the same
    // list that getTeacherBless pages through, so a blessing still waiting is in neither.
    return {
      style_face_url: face_url,
      teacher_name,
      majors: majorsOf(page.majors),
      feature: page.feature,
      content: page.about ?? teachers[place - 1]?.content,
      bless_total_count: blessingsOf(asked, place).length,
    };
  },
  '/newpay/app/goods/getlistbytid': (asked) => {
    const { place, page } = placeAsked(asked);
    const own = [...courseGoods, ...books].filter(
      (goods) => page.recommendsAll || goods.page?.teachers?.includes(place),
    );
    // The page is cut before goodsOf is called, so only the goods on it are looked up.
    return goodsOf(pageAt(own, asked.number('page')).map(({ id }) => id));
  },
  '/newpay/app/goods/getcansendblesscourse': (asked) => ({ course: classesWith(asked, placeAsked(asked).place) }),
  '/course/app/Teacher/addTeacherBless': (asked) => {
    const { place: teacher } = placeAsked(asked);
    const { id: student } = asked.account.user;
    const text = asked.text('content');
    const course = asked.number('course_id');
    const { blessings: written } = asked.school;
    // A text with contact details is refused before anything is stored.
    if (holdsContacts(text)) throw new Refusal('祝福中含有联系方式，请修改后再提交');
    // A student has one blessing for each teacher and course. A second one is not stored and gets
    // code 0 instead of a refusal.
    if (written.some((one) => one.teacher === teacher && one.student === student && one.course === course)) {
      return { code: 0 };
    }
    // Putting it in front keeps the newest first, the order in which the list is shown. The ids
    // grow with the length, 90000 and then 90001, so they stay distinct only while nothing is
    // removed from the list.
    written.unshift({ id: 90_000 + written.length, teacher, student, course, text, time: Date.now() });
    return { code: 1 };
  },
};

/** The course server's part. */
export const teacherBlessings: Answers = {
  '/app/Teacher/getTeacherBless': (asked) => pageAt(blessingsOf(asked, placeAsked(asked).place), asked.number('page')),
};

/** The content server's part. */
export const teacherArticles: Answers = {
  '/Api/getInfoNew': (asked) => ({ account: null, info: articlesBy(asked, placeAsked(asked).page.accounts ?? []) }),
};
