import { View } from 'react-native';
import { currencyDate } from '../../core/dates';
import { showToast } from '../../core/messages';
import { picture } from '../../core/settings';
import { CourseListPredict } from '../../screens/unplaced/CourseListPredict';
import { CoursePage } from '../../screens/unplaced/CoursePage';
import { CourseSwitch } from '../../screens/unplaced/CourseSwitch';
import { DataSwitch } from '../../screens/unplaced/DataSwitch';
import { LearnExperience } from '../../screens/unplaced/LearnExperience';
import { LiveAnnounce } from '../../screens/unplaced/LiveAnnounce';
import type { GalleryPages } from './Root';

const say = (msg: string) => showToast({ msg });

const lesson = {
  id: 1,
  lesson_name: '固定资产的后续支出',
  teacher_name: '周老师',
  start_time: '2027-03-05 19:30:00',
  end_time: '2027-03-05 21:00:00',
};

const courses = [
  {
    course_name: '精讲班',
    year_name: '2027',
    can_download: 0,
    current_lesson: { ...lesson, update_status: '更新至', teachers: [{ teacher_name: '周老师' }] },
  },
  {
    course_name: '冲刺班',
    year_name: '',
    can_download: 1,
    current_lesson: { ...lesson, update_status: '更新至', teachers: [] },
  },
];

const CourseHome = () => (
  <View style={{ gap: 16, padding: 16 }}>
    <LearnExperience hideLearnModule={() => say('关闭')} jumpLearnExprience={() => say('分享')} />
    <LiveAnnounce
      filterTime={(start) => currencyDate(start, 7)}
      filterTimeIcon={() => picture('/rn/app/course/star.png')}
      goPlay={({ lesson_name }) => say(lesson_name)}
      live={[lesson, { ...lesson, id: 2 }]}
    />
    <DataSwitch
      isTab={[{ name: '我的课程' }, { name: '福利课程' }]}
      tabInx={1}
      tabSwitch={({ name }, place) => say(`${name}${place}`)}
    />
    <CourseSwitch
      onCourseIntroduction={({ courseName }) => say(courseName)}
      selectCourse={{ courseName: '中级会计实务', courseDesc: '从零开始', now: ['2027', '精讲冲刺点题通关班'] }}
      showCourseSwitch={() => say('换课程')}
    />
    <CourseListPredict
      filterDate={(start) => currencyDate(start, 7)}
      filterTime={() => '未开始'}
      goPaly={({ lesson_name }) => say(lesson_name)}
      prediCtion={lesson}
    />
    <CoursePage
      courseData={{ data: { course: courses } }}
      enterClass={({ course_name }) => say(course_name)}
      filterTime={(start) => currencyDate(start, 7)}
    />
  </View>
);

export const pages: GalleryPages = { 学习中心: CourseHome };
