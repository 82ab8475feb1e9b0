/*
 * Draws the promotion blocks from fixed data, most of them on one scrolling page and the adverts
 * on a second. No state is kept: data goes in as props, and the callbacks mostly show a toast
 * naming what was pressed.
 */
import { ScrollView } from 'react-native';
import { GroupGoods } from '../../components/groupBuy/GroupGoods';
import { showToast } from '../../core/messages';
import { picture } from '../../core/settings';
import { CourseOpenClass } from '../../screens/unplaced/CourseOpenClass';
import { CourseWelfare } from '../../screens/unplaced/CourseWelfare';
import { NewFreeCourseExit } from '../../screens/unplaced/NewFreeCourseExit';
import { Preferential } from '../../screens/unplaced/Preferential';
import { XueTeacherList } from '../../screens/unplaced/XueTeacherList';
import type { GalleryPages } from './Root';

/**
 * Shows the toast at once instead of returning a handler, so callers must wrap it in an arrow
 * function. A bare `say('x')` in a prop would run during rendering.
 */
const say = (msg: string) => showToast({ msg });

const adverts = [
  {
    id: 1,
    adverMaintitle: '中级会计全程班',
    adverSubtitle: '从零基础到考前，名师全程陪学，随时答疑，错过的直播都有回放',
    teachers: ['33.jpg'],
    price: 1280,
    category: '年',
    link: 'goods',
  },
];

const course = {
  shift: { shift_name: '精讲班', is_finish: 0 },
  join_count: 3120,
  last_update_lesson: { has_update: 1, lesson_name: '长期股权投资（二）' },
  last_read_lesson: { teacher_id: 33, lesson_name: '存货' },
};

const openClass = {
  course_name: '考前公开课',
  nickname: '林老师',
  start_time: '2027-03-05 09:00:00',
  end_time: '2027-03-05 10:30:00',
};

/**
 * The id is part of the name, so the toast tells which of the two was pressed.
 */
const welfare = [1, 2].map((id) => ({ id, name: `公式速记营${id}`, keywords: '三天记住八十条', price: 9.9 }));

const teachers = ['林老师', '周老师', '沈老师'].map((teacher_name) => ({
  teacher_name,
  face_url: picture('/tvl_we_app/teacher/33.jpg'),
  content: '十五年教学经验，擅长把难点讲明白',
  label_name: '主讲',
}));

/**
 * Four are enough for the fullest group below; the others take slices.
 */
const members = [1, 2, 3, 4].map((place) => ({ user_avater: picture(`/students/${place}.png`) }));

/**
 * In the open groups the members shown are `target` less `difference`: 5 − 1 = 4 and 2 − 1 = 1.
 * The third has `state` 1 and no `difference`, with all 3 places filled.
 */
const groups = [
  { target: 5, difference: 1, difference_time: 200_000, infos: members },
  { target: 2, difference: 1, difference_time: 3700, infos: members.slice(0, 1) },
  { target: 3, state: 1, use_time: 65, infos: members.slice(0, 3) },
];

/**
 * `target` is used as the key, so no two groups may share one. `CourseWelfare` is drawn a second
 * time with an empty list to show that case.
 */
const Promotion = () => (
  <ScrollView>
    {groups.map((group) => (
      <GroupGoods groupon={group} key={group.target} onOpenShareModal={() => say('邀请')} />
    ))}
    <CourseOpenClass playPublic={() => say('公开课')} publicourse={[openClass]} />
    <CourseWelfare
      courseWelfareList={welfare}
      goCommodityDetails={({ name }) => say(name)}
      goCourseWelfare={() => say('全部')}
    />
    <CourseWelfare courseWelfareList={[]} goCommodityDetails={() => {}} goCourseWelfare={() => say('全部')} />
    <NewFreeCourseExit goCurriculum={() => say('学习')} recordInfo={course} subName="中级会计实务" />
    <XueTeacherList jumpRecommendDatail={({ teacher_name }) => say(teacher_name)} teacherListData={teachers} />
  </ScrollView>
);

export const pages: GalleryPages = {
  课程推广: Promotion,
  // The toast uses the second callback argument, the title; the first is ignored.
  优惠课程: () => (
    <Preferential adverData={adverts} onbuyCourse={(_, title) => say(title)} onjumpFreevideo={() => say('免费课程')} />
  ),
};
