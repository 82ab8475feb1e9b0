import { render, screen } from '@testing-library/react-native';
import { TestPage } from '../../components/testPage';
import { CoursePage } from './CoursePage';
import { CourseSwitch } from './CourseSwitch';
import { DataSwitch } from './DataSwitch';

const none = () => {};

test('the selected course has room for six characters of its class, and a sign only where there is more to tell', async () => {
  const course = { courseName: '实务', now: ['2027', '精讲冲刺点题通关班'] as const };
  const draw = (more: object) => (
    <CourseSwitch onCourseIntroduction={none} selectCourse={{ ...course, ...more }} showCourseSwitch={none} />
  );
  const { rerender } = await render(draw({}), { wrapper: TestPage });
  expect([!!screen.queryByText('精讲冲刺点题'), !!screen.queryByLabelText('课程特色')]).toEqual([true, false]);
  await rerender(draw({ videoUrl: 'a.mp4' }));
  expect(screen.getByLabelText('课程特色')).toBeTruthy();
});

test('a course that can be downloaded has no time, one without a year no tag', async () => {
  const current_lesson = { update_status: '更新至', start_time: '2027-03-05 19:30:00', teachers: [] };
  const course = [
    { course_name: '甲', year_name: '2027', can_download: 0, current_lesson },
    { course_name: '乙', year_name: '', can_download: 1, current_lesson },
  ];
  await render(<CoursePage courseData={{ data: { course } }} enterClass={none} filterTime={(start) => start} />, {
    wrapper: TestPage,
  });
  expect(screen.getAllByText(current_lesson.start_time)).toHaveLength(1);
  expect(screen.getAllByText('2027')).toHaveLength(1);
});

test('one line stands between two tabs', async () => {
  const tabs = [{ name: '我的课程' }, { name: '福利课程' }];
  await render(<DataSwitch isTab={tabs} tabInx={1} tabSwitch={none} />, { wrapper: TestPage });
  expect(screen.getAllByTestId('divider')).toHaveLength(1);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('福利课程');
});
