import { back, navigate, registerRoutes } from '../../core/navigation';
import { dispatch, getState } from '../../core/store';
import { getChapterList, getChapterTestRecord, getOftenErrorCurrentMode } from '../../services/practice';
import { laterReply, startAnew } from '../testStore';

registerRoutes(['TikuChapterall', 'KnowledgePointView']);
jest.mock('../../services/practice');

const good = <T>(data: T) => ({ ret: 200, data });
const tiku = () => getState().tiku;
const openSubject = (subjectId: number) =>
  dispatch({ type: 'app/updateState', payload: { currentMajor: { ...getState().app.currentMajor, subjectId } } });

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
});

test('practice defaults set every automatic switch and leave the other settings', async () => {
  const take = (testlibModuleConfig: { type: number; auto_next: number; auto_analysis: number }[]) =>
    dispatch({ type: 'tiku/upDateTestSetup', payload: { testlibModuleConfig } });
  const before = tiku().testSetup;
  await take([]);
  expect(tiku().testSetup).toBe(before);
  await take([{ type: 1, auto_next: 1, auto_analysis: 0 }]);
  expect(tiku().testSetup).toEqual({ ...before, chapterToggle: true, isToggle: false });
});

test('the chapter list is that of the subject for which it was asked, alone', async () => {
  const reply = laterReply<ReturnType<typeof good<[]>>>();
  jest.mocked(getChapterList).mockReturnValueOnce(reply.reply);
  dispatch({ type: 'tiku/updateState', payload: { chapter: { chapterList: { 5: [] } } } });
  openSubject(7);
  const loaded = dispatch({ type: 'tiku/getChapterlist' });
  openSubject(8);
  reply.answer(good([]));
  await loaded;
  expect(tiku().chapter).toEqual({ chapterList: { 7: [] } });
});

test.each([
  ['1', false],
  [2, true],
])('the server remembers the view: mode %p', async (current_mode, isKnowledgeSwitch) => {
  const record = { chapter_id: 1, chapter_name: '', done_count: 0, error_count: 0, not_done_count: 0, total_count: 0 };
  jest.mocked(getChapterTestRecord).mockResolvedValue(good({ ...record, current_mode }));
  await dispatch({ type: 'tiku/getChapterTestRecordData' });
  expect(tiku().testSetup.isKnowledgeSwitch).toBe(isKnowledgeSwitch);
  expect(tiku().chapterTestRecord).toMatchObject({ chapter_id: 1 });
  jest.mocked(getChapterTestRecord).mockResolvedValue(good(undefined));
  await dispatch({ type: 'tiku/getChapterTestRecordData' });
  expect(tiku()).toMatchObject({ chapterTestRecord: { chapter_id: 1 }, testSetup: { isKnowledgeSwitch } });
});

test('what the server remembers turns no open practice, and undoes no choice of the student', async () => {
  jest.mocked(getChapterTestRecord).mockResolvedValue(good({ chapter_id: 1, current_mode: 2 } as never));
  const view = async () => {
    await dispatch({ type: 'tiku/getChapterTestRecordData' });
    return tiku().testSetup.isKnowledgeSwitch;
  };
  dispatch(navigate('TikuChapterall', { typeid: '3', examName: '', chapterName: '', chapterid: 1 }));
  dispatch(navigate('KnowledgePointView', { sourcePage: 'errorExercises', knowledgeId: 1 }));
  expect(await view()).toBe(false);
  dispatch(back());
  dispatch(back());
  expect(await view()).toBe(true);
  const testSetup = { ...tiku().testSetup, isKnowledgeSwitch: false, chapterView: false };
  dispatch({ type: 'tiku/updateState', payload: { testSetup } });
  expect(await view()).toBe(false);

  // The often-wrong questions wait for their view, but not for long.
  jest.mocked(getOftenErrorCurrentMode).mockResolvedValue(good({ current_mode: 2 }));
  for (const isInTime of [false, true]) {
    await dispatch({ type: 'tiku/getOftenErrorCurrentModeData', payload: { isWanted: () => isInTime } });
    expect(tiku().testSetup.isKnowledgeSwitch).toBe(isInTime);
  }
});
