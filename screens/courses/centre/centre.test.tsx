import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { TestPage } from '../../../components/testPage';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { registerRoutes, reset } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import { getCourseStage, getCourseStructure, getCourseYear, newAdjustSaveRecord } from '../../../services/courses';
import { getPublicLiveCloudUserAccess } from '../../../services/lessons';
import { getPublicCourseList } from '../../../services/publicLessons';
import { SVipIndex } from './SVipIndex';
import { useCentreData } from './useCentreData';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../services/courses');
jest.mock('../../../services/lessons');
jest.mock('../../../services/publicLessons');

registerRoutes(['SVipIndex', 'Livelist', 'CourseIntroduction', 'VideoPlayer', 'phoneLogin']);

const stageOf = (id: number, name: string, more = {}) => ({
  id,
  stage_name: name,
  shift_id: 90_000 + id,
  major_id: 3,
  subject_id: 31,
  is_live: 1,
  current_update_status: '1',
  ...more,
});
const course = {
  id: 5100,
  course_name: 'VIP全程班',
  soft_id: 301,
  soft_name: '会计中级',
  shift_info: [
    { id: 1, course_name: '精讲班' },
    { id: 2, course_name: '冲刺班', allow_mobile: 0 },
    { id: 3, course_name: '点题班', allow_mobile: '1' },
    { id: 4, course_name: '电脑实操班', allow_mobile: 2 },
  ],
  stage_info: [stageOf(11, '基础精讲')],
};
const lastLesson = {
  id: 5102,
  lesson_name: '第2讲',
  ishuantuo: '0',
  video_url: '',
  course_id: 5100,
  shift_id: 1,
  stage_id: 11,
  subject_id: 31,
};
const structure = (more = {}) => ({ ret: 200, data: { course_info: [course], ...more } });
const years = { ret: 200, data: { year_list: ['2027', '2026', '2025'], current_year: '2027' } };

async function open() {
  await render(<SVipIndex />, { wrapper: TestPage });
  await act(settled);
}
const tap = async (text: string) => {
  await fireEvent.press(screen.getByText(text));
  await act(settled);
};
const isShown = (text: string) => !!screen.queryByText(text);

beforeEach(() => {
  jest.restoreAllMocks();
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  hideToast();
  startAnew();
  const currentMajor = { ...getState().app.currentMajor, majorId: 3, subjectId: 31 };
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 }, currentMajor } });
  dispatch(reset('HomeNavigator'));
  jest.mocked(getCourseYear).mockResolvedValue(years);
  jest.mocked(getCourseStructure).mockResolvedValue(structure());
});
afterAll(hideToast);

test('the shift that was tapped last shows its stages, whichever answer comes last, and keeps them', async () => {
  const late = laterReply<object>();
  jest.mocked(getCourseStage).mockReturnValueOnce(late.reply as never);
  jest.mocked(getCourseStage).mockResolvedValue({ ret: 200, data: [stageOf(31, '考前点题')] });
  await open();
  await tap('冲刺班');
  await tap('点题班');
  await act(async () => {
    late.answer({ ret: 200, data: [stageOf(21, '冲刺串讲')] });
    await settled();
  });
  await act(async () => void dispatch({ type: 'app/updateState', payload: { unReadNum: { allUnreadMsgCt: 3 } } }));
  expect(['基础精讲', '冲刺串讲', '考前点题'].map(isShown)).toEqual([false, false, true]);
  await tap('考前点题');
  expect(route()).toMatchObject({
    name: 'Livelist',
    params: {
      shiftid: 3,
      courseid: 3,
      headName: '点题班',
      oldShiftId: 90_031,
      stageid: 31,
      courseIndexId: 5100,
      xkID: '',
    },
  });
});

test('courses of another year do not come back late; a subject begins with its own current year', async () => {
  const { result } = await renderHook(useCentreData, { wrapper: TestPage });
  const courses = () => result.current.courses;
  await act(settled);
  const late = laterReply<object>();
  jest.mocked(getCourseStructure).mockReturnValueOnce(late.reply as never);
  await act(async () => courses().chooseYear('2026'));
  expect(courses()).toMatchObject({ year: '2026', isLoading: false, structure: { data: { course_info: [course] } } });
  jest.mocked(getCourseStructure).mockRejectedValueOnce(new Error('no network'));
  await act(async () => {
    courses().chooseYear('2025');
    await settled();
    late.answer(structure());
    await settled();
  });
  expect(courses()).toMatchObject({ year: '2025', structure: { state: 'failed', data: undefined } });
  await act(async () => {
    const currentMajor = { ...getState().app.currentMajor, subjectId: 32 };
    dispatch({ type: 'app/updateState', payload: { currentMajor } });
    await settled();
  });
  expect(courses().year).toBe('2027');
});

test('who has no courses is offered some; without an answer nobody is told so', async () => {
  jest.mocked(getCourseYear).mockRejectedValueOnce(new Error('no network'));
  await open();
  expect(['选课后开始学习', '重试'].map(isShown)).toEqual([false, true]);
  jest.mocked(getCourseYear).mockResolvedValueOnce({ ret: 200, data: { year_list: [] } });
  await tap('重试');
  expect(['选课后开始学习', '重试'].map(isShown)).toEqual([true, false]);
  await act(async () => void dispatch({ type: 'app/updateState', payload: { user: { id: 8, is_visitor: 1 } } }));
  await act(settled);
  jest.mocked(getCourseStage).mockResolvedValueOnce({ ret: 500 });
  await tap('点题班');
  expect(['课程暂未开始', '重试'].map(isShown)).toEqual([false, true]);
  jest.mocked(getCourseStage).mockResolvedValueOnce({ ret: 200, data: [] });
  await tap('重试');
  expect(isShown('课程暂未开始')).toBe(true);
});

test('a stage says how it stands, what the student had last, and who teaches', async () => {
  const notice = { current_notice_message: { lesson_name: '第6讲' } };
  const stages = [
    stageOf(1, '甲', { ...notice, current_notice_type: 1, teacher_info: { teacher_name: '周' } }),
    stageOf(2, '乙', { ...notice, current_notice_type: 3, current_update_status: 2 }),
    stageOf(3, '丙', {
      current_update_status: 0,
      ready_start_lesson: { lesson_name: '开班' },
      teacher_info: undefined,
    }),
  ];
  jest.mocked(getCourseStructure).mockResolvedValue(structure({ course_info: [{ ...course, stage_info: stages }] }));
  await open();
  const texts = ['更新中', '直播中', '上次学习：第6讲', '主讲老师：周老师', '已完结', '未开始'];
  expect(texts.map((text) => screen.queryAllByText(text).length)).toEqual([1, 1, 1, 1, 1, 1]);
  expect(isShown('开班 | 主讲老师：Tarvel老师')).toBe(true);
});

test('a public lesson is reserved, watched, watched again', async () => {
  const now = jest.spyOn(Date, 'now');
  const lesson = { course_name: '公开课', start_time: '2027-03-05 20:00:00', end_time: '2027-03-05 21:30:00' };
  const list = [
    { ...lesson, lesson_id: 1, ishuantuo: '100', subscribe_status: 1, subscribe_count: 0 },
    { ...lesson, lesson_id: 2, ishuantuo: '100', subscribe_status: 2, subscribe_count: '0' },
    { ...lesson, lesson_id: 3, ishuantuo: '0', subscribe_status: 2 },
  ];
  const data = { publicCourses: [{ course_list: list }], live_data: [], playback_data: [] };
  jest.mocked(getPublicCourseList).mockResolvedValue({ ret: 200, data });
  const buttons = async (time: string) => {
    now.mockReturnValue(new Date(`2027-03-05T${time}`).getTime());
    await open();
    const found = ['已预约', '预约', '直播中', '回放', '播放'].map((text) => screen.queryAllByText(text).length);
    const counted = screen.queryAllByText(/人预约/).length;
    await screen.unmount();
    return [...found, counted];
  };
  // The label and the button of a reserved, a running and a recorded lesson read the same.
  expect(await buttons('19:54:59')).toEqual([2, 1, 0, 0, 2, 1]);
  expect(await buttons('19:55:00')).toEqual([0, 0, 4, 0, 2, 1]);
  expect(await buttons('21:30:01')).toEqual([0, 0, 0, 2, 2, 1]);
});

test('the last lesson is noted whatever opens; the bar that leads to it closes', async () => {
  jest.mocked(newAdjustSaveRecord).mockResolvedValue({ ret: 200 });
  jest.mocked(getCourseStructure).mockResolvedValue(structure({ view_record: lastLesson }));
  await open();
  await tap('继续学习：第2讲');
  expect(newAdjustSaveRecord).toHaveBeenCalledWith(expect.objectContaining({ lesson_id: 5102, user_id: 7 }));
  expect([route().name, isShown('继续学习：第2讲')]).toEqual(['HomeNavigator', false]);
});

test('without a current year the first one opens; the bar names what is known of the last lesson', async () => {
  jest.mocked(getCourseYear).mockResolvedValue({ ret: 200, data: { year_list: ['2026', '2025'] } });
  const record = { ...lastLesson, shift_name: '', stage_name: '冲刺串讲' };
  jest.mocked(getCourseStructure).mockResolvedValue(structure({ view_record: record }));
  await open();
  expect(['2026', '精讲班', '冲刺串讲'].map(isShown)).toEqual([true, true, true]);
});

test('a live lesson that is not open yet is not asked for', async () => {
  const live = { ...lastLesson, ishuantuo: 100, start_time: '2100-01-01 19:00:00', end_time: '2100-01-01 20:00:00' };
  jest.mocked(newAdjustSaveRecord).mockResolvedValue({ ret: 200 });
  jest.mocked(getCourseStructure).mockResolvedValue(structure({ view_record: live }));
  await open();
  await tap('继续学习：第2讲');
  expect(currentToast.get()?.msg).toBe('当前直播暂未开始！');
  expect(getPublicLiveCloudUserAccess).not.toHaveBeenCalled();
});
