import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage } from '../../../../components/testPage';
import { modelHide } from '../../../../core/messages';
import { currentOverlay } from '../../../../core/messages/overlay';
import { back, navigate, registerRoutes, reset } from '../../../../core/navigation';
import { local } from '../../../../core/storage';
import { dispatch, getState } from '../../../../core/store';
import { laterReply, route, settled, startAnew } from '../../../../models/testStore';
import { GetNewAdvShow, noAdverts, type PopupAdvert } from '../../../../services/adverts';
import { getSignProtocolsAndNotes } from '../../../../services/agreements';
import { getJoinPromotion } from '../../../../services/coupons';
import { CentreWindows } from './CentreWindows';
import { functionJump } from './functionJump';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../../platform/pictureSize', () => ({ pictureSize: async () => ({ width: 600, height: 800 }) }));
jest.mock('../../../../services/adverts');
jest.mock('../../../../services/agreements');
jest.mock('../../../../services/coupons');

const student = (is_visitor: number, rights: object[] = []) =>
  dispatch({
    type: 'app/updateState',
    payload: {
      user: { id: 7, is_visitor },
      currentMajor: { ...getState().app.currentMajor, majorId: 3, subjectId: 31 },
      majorWithSubjectMsg: [
        {
          id: 3,
          major_name: '',
          belong: 1,
          belong_name: '',
          subjects: [{ id: 31, subject_name: '', testlib_permission: rights }],
        },
      ] as never,
    },
  });

beforeEach(async () => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  registerRoutes([
    'SVipIndex',
    'PublicDetails',
    'TaskListView',
    'AnswerList',
    'StudyReportView',
    'ErrorQuestionType',
    'newGoodsDetail',
    'phoneLogin',
  ]);
  dispatch(reset('HomeNavigator'));
  dispatch(navigate('SVipIndex'));
  await local.remove('receiveCouponLocal7691');
});
afterEach(modelHide);

const task = { auth_code: 17, auth_name: 'task', auth_status: 1 };
const mistakes = { auth_code: 9, auth_name: '', auth_status: 1 };

test.each([
  [0, '直播预告', 'PublicDetails', []],
  [1, '每日任务', 'TaskListView', [task]],
  [2, '我的答疑', 'AnswerList', []],
  [3, '学习报告', 'StudyReportView', []],
  [4, '我的错题', 'ErrorQuestionType', [mistakes]],
] as const)('function %s, %s, opens %s; a visitor signs in first', async (id, name, opened, rights) => {
  const entry = { id, name, iconUri: '' } as Parameters<typeof functionJump>[0];
  student(1);
  functionJump(entry);
  await settled();
  expect(route().name).toBe('phoneLogin');
  dispatch(back());

  student(0);
  functionJump(entry);
  expect([route().name, !!currentOverlay.get()]).toEqual(rights.length ? ['HomeNavigator', true] : [opened, false]);
  student(0, [...rights]);
  functionJump(entry);
  expect(route().name).toBe(opened);
});

const coupon = { id: 691, type: 13, value: '602_7001', img: 'coupon.png', fixed_img: 'button.png', title: '优惠券' };
const notice = { id: 35, type: 2, note_title: '课堂须知', note_content: '<p>请准时</p>', status: '1' };

async function open(pop: PopupAdvert, code = 0) {
  jest.mocked(GetNewAdvShow).mockResolvedValue({ ret: 200, data: { ...noAdverts, pop } });
  jest.mocked(getJoinPromotion).mockResolvedValue({ ret: 200, data: { code } } as never);
  await render(<CentreWindows presses={0} raised={0} />, { wrapper: TestPage });
  await act(settled);
}
const hasPopup = () => !!screen.queryByLabelText('查看详情');
const hasButton = () => !!screen.queryByLabelText('优惠券');

test('a coupon comes after what is to be signed; once closed it stays as a button, and is claimed in the shop', async () => {
  student(0);
  jest.mocked(getSignProtocolsAndNotes).mockResolvedValue({ ret: 200, data: { notes: [notice], protocols: [] } });
  await open(coupon);
  expect([!!screen.queryByText('课堂须知'), hasPopup()]).toEqual([true, false]);
  const closeNotice = screen.getByText('关闭');
  await fireEvent.press(closeNotice);
  await act(settled);
  await fireEvent.press(screen.getByLabelText('关闭'));
  await act(settled);
  expect(hasButton()).toBe(true);
  await screen.unmount();

  jest.mocked(getSignProtocolsAndNotes).mockRejectedValue(new Error('no network'));
  await open(coupon);
  expect([hasPopup(), hasButton()]).toEqual([false, true]);
  await fireEvent.press(screen.getByLabelText('优惠券'));
  await act(settled);
  await fireEvent.press(screen.getByLabelText('查看详情'));
  expect(route()).toMatchObject({ name: 'newGoodsDetail', params: { goodsId: '602', originalPage: '课程首页优惠券' } });
});

test('a coupon that the student has opened stays open when the school offers it once more', async () => {
  student(0);
  jest.mocked(getSignProtocolsAndNotes).mockResolvedValue({ ret: 200, data: undefined });
  await local.set('receiveCouponLocal7691', '1');
  await open(coupon);
  const { reply, answer } = laterReply<object>();
  jest.mocked(GetNewAdvShow).mockReturnValue(reply as never);
  await act(async () => dispatch(navigate('PublicDetails', { sourcePage: 'xueIndex' })));
  await act(async () => dispatch(back()));
  await fireEvent.press(screen.getByLabelText('优惠券'));
  await act(async () => answer({ ret: 200, data: { pop: { ...coupon } } }));
  await act(settled);
  expect(hasPopup()).toBe(true);
});

test.each([
  ['one that was claimed', coupon, 1],
  ['an offer of another kind', { ...coupon, type: 4 }, 0],
  ['one without a promotion', { ...coupon, value: '602' }, 0],
])('no coupon: %s', async (_, pop, code) => {
  student(0);
  jest.mocked(getSignProtocolsAndNotes).mockResolvedValue({ ret: 200, data: undefined });
  await open(pop, code);
  expect([hasPopup(), hasButton()]).toEqual([false, false]);
});
