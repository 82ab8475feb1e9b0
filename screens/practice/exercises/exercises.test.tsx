import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { item } from '../../../components/question/rules/fixture';
import { currentToast } from '../../../core/messages/toast';
import { RouteContext, registerRoutes } from '../../../core/navigation';
import { readAs } from '../../../core/requests/shape';
import { appStore, dispatch, getState } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import { laterReply, route, startAnew } from '../../../models/testStore';
import { chapterTestSaveCollect, getMyCollectQuestionList } from '../../../services/collected';
import { updateTestConfig } from '../../../services/majors';
import { myErrorGetErrorQuestionList, myErrorGetSimilar, myErrorSaveResult } from '../../../services/mistakes';
import { type Major, major } from '../../../services/records';
import { ErrorExercises } from './ErrorExercises';
import type { ExercisesParams } from './params';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../services/mistakes');
jest.mock('../../../services/collected');
jest.mock('../../../services/majors');

const met = { source_type: 'exam', source_id: 40, chapter_id: 3101, test_ans: 'B', test_result: '2' };
const questions = [item({ ...met, id: 901 }), item({ ...met, id: 902, test_title: '第二题' })];
const answers = (service: unknown, reply: unknown) => (service as jest.Mock).mockResolvedValue(reply);

async function open(params: ExercisesParams) {
  const toScreen = { routeName: 'ErrorExercises' as const, params: { ...params } };
  await act(async () => dispatch({ type: 'Navigation/RESET', payload: toScreen }));
  const [opened] = getState().router.routes;
  if (!opened) return;
  await render(
    <Provider store={appStore.getStore()}>
      <RouteContext value={opened}>
        <ErrorExercises />
      </RouteContext>
    </Provider>,
  );
  await act(async () => {});
}

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  registerRoutes(['ErrorExercises', 'ErrorQuestionType', 'CollectDetailNew']);
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  for (const service of [myErrorSaveResult, chapterTestSaveCollect]) answers(service, { ret: 200, data: 1 });
  answers(updateTestConfig, { ret: 200 });
});
afterEach(async () => {
  await answerQueue.saveAll();
  dispatch({ type: 'Navigation/RESET', payload: { routeName: 'HomeView' } });
});

test('wrong questions begin anew at the chosen one; answers and stars say where they belong', async () => {
  answers(myErrorGetErrorQuestionList, { ret: 200, data: [{ testtype: '1', testlib: questions }] });
  const pageSourceParams = { isExercisesMode: true };
  await open({ typeid: 'err', typeIdData: 1, selectid: '902', pageSourceParams });
  expect(myErrorGetErrorQuestionList).toHaveBeenCalledWith(
    expect.objectContaining({ typeId: 1, tagId: '', subTypeId: '', knowledgeId: '' }),
  );
  screen.getByText('第二题');
  expect(screen.queryAllByRole('radio', { checked: true })).toHaveLength(0);

  await fireEvent.press(screen.getByText('A'));
  expect(myErrorSaveResult).toHaveBeenCalledWith(
    expect.objectContaining({ question_id: questions[1]?.qid, test_answer: 'A', test_result: '1' }),
  );
  await fireEvent.press(screen.getByText('收藏'));
  expect(chapterTestSaveCollect).toHaveBeenCalledWith(
    expect.objectContaining({ source_type: 'exam', source_id: 40, chapter_id: 3101 }),
  );
  await fireEvent.press(screen.getByLabelText('返回'));
  expect(route()).toMatchObject({ name: 'ErrorQuestionType', params: pageSourceParams });
});

test('mistakes are recited, others like them are answered', async () => {
  const testset = [{ testtype: '1', testlib: [item()] }];
  const recited = { typeIdData: 1, isExercisesMode: false };
  answers(myErrorGetErrorQuestionList, { ret: 200, data: testset });
  await open({ typeid: 'err', ...recited });
  screen.getByText(/正确答案/);
  expect(screen.getAllByRole('radio')[0]).toBeDisabled();
  await screen.unmount();

  answers(myErrorGetSimilar, { ret: 200, data: testset });
  await open({ typeid: 'similar', questionId: 9, ...recited });
  expect(screen.queryByText(/正确答案/)).toBeNull();
  expect(screen.getAllByRole('radio')[0]).toBeEnabled();
});

test('a written mistake begins without its judgement: what nobody judges anew is no other mistake', async () => {
  const written = item({ ...met, test_type: '7', answer_image_url: 'a.png' });
  answers(myErrorGetErrorQuestionList, { ret: 200, data: [{ testtype: '7', testlib: [written] }] });
  await open({ typeid: 'err', typeIdData: 1 });
  await fireEvent.changeText(screen.getByLabelText('答案'), '增值税');
  await fireEvent.press(screen.getByLabelText('返回'));
  expect(myErrorSaveResult).toHaveBeenCalledWith(
    expect.objectContaining({ test_answer: '增值税', test_result: '', answer_image_url: '' }),
  );
});

test('why there are no questions is said', async () => {
  const collected = { typeid: 'collect' as const, chapterId: 3101 };
  const pageSourceParams = { chapterId: 3101, chapterName: '', paperId: null, sectionId: '' };
  answers(getMyCollectQuestionList, { ret: 500, msg: '系统繁忙' });
  await open({ ...collected, pageSourceParams });
  expect(currentToast.get()?.msg).toBe('收藏详情列表获取失败--msg--系统繁忙');
  answers(getMyCollectQuestionList, { ret: 200, data: [] });
  await fireEvent.press(screen.getByText('重试'));
  screen.getByText('暂无试题');
  // Nor is there anything to set.
  expect(screen.queryByLabelText('设置')).toBeNull();
  await screen.unmount();

  // Every mistake was put right: the way out is open, and no mark stands where the school gives no reason.
  answers(myErrorGetErrorQuestionList, { ret: 200, data: [] });
  await open({ typeid: 'err', typeIdData: 1 });
  screen.getByText('暂无试题');
  expect(currentToast.get()?.msg).toBe('暂无错题列表数据');
});

test('similar questions need the right to them, and do not call back who has left before they come', async () => {
  const testlib = [item({ knoeledge_name: '存货的确认' })];
  answers(myErrorGetErrorQuestionList, { ret: 200, data: [{ testtype: '1', testlib }] });
  await open({ typeid: 'err', typeIdData: 1 });
  await fireEvent.press(screen.getByText('解析'));
  // A subject that is missing among the rights gives none.
  await fireEvent.press(screen.getByText('去做题'));
  expect(myErrorGetSimilar).not.toHaveBeenCalled();

  const rights = [{ auth_code: 11, auth_name: '', auth_status: 1, pop_type: 0 }];
  const subjects = [{ id: 31, subject_name: '', testlib_permission: rights }];
  const currentMajor = { ...getState().app.currentMajor, majorId: 3, subjectId: 31 };
  const majorWithSubjectMsg = readAs([major], [{ id: 3, subjects }]) as Major[];
  await act(async () => dispatch({ type: 'app/updateState', payload: { currentMajor, majorWithSubjectMsg } }));
  const late = laterReply<object>();
  (myErrorGetSimilar as jest.Mock).mockReturnValue(late.reply);
  await fireEvent.press(screen.getByText('去做题'));
  await fireEvent.press(screen.getByLabelText('返回'));
  await act(async () => late.answer({ ret: 200, data: [{ testtype: '1', testlib }] }));
  expect(route().name).toBe('ErrorQuestionType');
});
