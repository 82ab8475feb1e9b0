import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TestPage } from '../../../components/testPage';
import { currencyDate } from '../../../core/dates';
import { back, navigate, registerRoutes, reset } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { laterReply, route, startAnew } from '../../../models/testStore';
import { getWanExamRanking, getWanRace } from '../../../services/leagues';
import { ExamLeagueList } from './ExamLeagueList';
import { ExamLeagueRanjingList } from './ExamLeagueRanjingList';
import { shortName } from './OwnCard';
import { raceState } from './races';

jest.mock('../../../services/leagues');
registerRoutes(['ExamLeagueList', 'ExamLeagueRanjingList', 'ExamTestresult', 'TikuExamtest']);

const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 20, right: 0, bottom: 0, left: 0 } };
const draw = (Page: ComponentType) =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Page />
    </SafeAreaProvider>,
    { wrapper: TestPage },
  );

beforeEach(() => {
  startAnew();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  dispatch(reset('HomeNavigator'));
  dispatch({ type: 'app/updateState', payload: { currentMajor: { ...getState().app.currentMajor, subjectId: '31' } } });
});

const now = new Date(2027, 4, 10, 12).getTime();
test.each([
  ['2027-05-11 00:00:00', '2027-05-20 00:00:00', 'coming'],
  ['2027-05-01 00:00:00', '2027-05-10 12:00:01', 'running'],
  ['', '2027-05-20 00:00:00', 'running'],
  ['2027-05-01 00:00:00', '2027-05-10 11:59:59', 'over'],
  ['2027-05-01 00:00:00', null, 'over'],
  ['soon', 'later', undefined],
])('a race from %p to %p', (start_time, end_time, state) => {
  expect(raceState({ start_time, end_time }, now)).toBe(state);
});

const hour = 3600_000;
const race = {
  id: 1,
  race_name: '第二期',
  start_time: currencyDate(Date.now() - hour),
  end_time: currencyDate(Date.now() + hour),
  paper_id: 62,
};
const races = (papers: { subject_id: string | number; paper_type: number }[]) => ({
  ret: 200,
  data: { races: [{ ...race, papers }], rules: [] },
});

test('a race leads to its paper, and to the report as soon as the paper of this subject is handed in', async () => {
  jest.mocked(getWanRace).mockResolvedValueOnce(races([{ subject_id: 32, paper_type: 7 }]));
  dispatch(navigate('ExamLeagueList'));
  await draw(ExamLeagueList);
  await fireEvent.press(await screen.findByText('立即参战'));
  expect(route()).toMatchObject({ name: 'TikuExamtest', params: { paperid: 62, testType: 'cs', istest: 'ls' } });

  const { reply, answer } = laterReply<ReturnType<typeof races>>();
  jest.mocked(getWanRace).mockReturnValueOnce(reply);
  await act(async () => dispatch(back()));
  await fireEvent.press(screen.getByText('立即参战'));
  expect(route().name).toBe('ExamLeagueList');
  await act(async () => answer(races([{ subject_id: 31, paper_type: 7 }])));
  await fireEvent.press(screen.getByText('立即参战'));
  expect(route()).toMatchObject({ name: 'ExamTestresult', params: { paperid: 7, istest: 'ls' } });
});

test('the ranking has a bar with a title until its picture is there, and needs no dates', async () => {
  const { reply, answer } = laterReply<Awaited<ReturnType<typeof getWanExamRanking>>>();
  jest.mocked(getWanExamRanking).mockReturnValueOnce(reply);
  dispatch(navigate('ExamLeagueRanjingList', { istest: 'ls', paperid: 62 }));
  await draw(ExamLeagueRanjingList);
  screen.getByText('模考联赛');
  const students = ['甲', '乙', '丙', '丁'].map((user_nicename) => ({ user_nicename, usetime: 3725, ev: 90 }));
  await act(async () => answer({ ret: 200, data: { user100: students, race_time: [] } }));
  screen.getByText('联赛排名');
  expect(screen.queryByText('模考联赛')).toBeNull();
  expect(screen.getAllByText('考试用时: 01:02:05')).toHaveLength(4);
  expect(screen.queryByText('3')).toBeNull();
  screen.getByLabelText('第3名');
  screen.getByText('4');
});

test('a long name is cut after six characters', () => {
  expect(['每天进步一点', '每天进步一点点'].map((name) => shortName(name))).toEqual([
    '每天进步一点',
    '每天进步一点...',
  ]);
});
