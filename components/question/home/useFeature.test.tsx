import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { dispatch } from '../../../core/store';
import { majorOf, settled, startAnew } from '../../../models/testStore';
import { GetMajorAuth } from '../../../services/majors';
import { Label } from '../../Label';
import { TestPage } from '../../testPage';
import { useFeature } from './useFeature';

jest.mock('../../../models/app/catchUp');
jest.mock('../../../services/majors');

const majorWith = (auth_status: number) =>
  majorOf({ id: 3, subjects: [{ id: 31, testlib_permission: [{ auth_code: 7, auth_status }] }] });
const opened = jest.fn();

function Page() {
  const { isLocked, enter, dialog } = useFeature('SpecialPractice', { isStatus: false });
  return (
    <>
      <Label onPress={() => enter(opened)}>{isLocked ? '升级题库' : '开始练习'}</Label>
      {dialog}
    </>
  );
}

/** The page of student 7, where the rights are held that this user has. */
async function openPage(rightsOf: number, isHeld: number) {
  dispatch({
    type: 'app/updateState',
    payload: {
      user: { id: 7 },
      currentMajor: { majorId: 3, subjectId: 31 } as never,
      majorWithSubjectMsg: [{ ...majorWith(isHeld), rightsOf }],
    },
  });
  await render(<Page />, { wrapper: TestPage });
}
const press = async (text: string) => {
  await fireEvent.press(screen.getByText(text));
  await act(settled);
};

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
});
afterEach(hideToast);

test('a page that was opened locked opens as soon as the student has the right', async () => {
  await openPage(7, 0);
  await press('升级题库');
  screen.getByText('智能题库');
  expect(opened).not.toHaveBeenCalled();
  await act(async () => dispatch({ type: 'app/updateState', payload: { majorWithSubjectMsg: [majorWith(1)] } }));
  await press('开始练习');
  expect(opened).toHaveBeenCalledTimes(1);
});

test('as long as a student’s own rights are not here, a tap asks for them, and nothing is for sale', async () => {
  await openPage(9, 0);
  jest.mocked(GetMajorAuth).mockResolvedValueOnce({ ret: 500 });
  await press('开始练习');
  expect(currentToast.get()?.msg).toBe('您的使用权限加载失败，请稍候重试!');
  expect(screen.queryByText('智能题库')).toBeNull();
  jest.mocked(GetMajorAuth).mockResolvedValueOnce({ ret: 200, data: majorWith(1) });
  await press('开始练习');
  expect(opened).toHaveBeenCalledTimes(1);
  expect(GetMajorAuth).toHaveBeenLastCalledWith({ id: 7, major_id: 3 });
});
