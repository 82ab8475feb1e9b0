import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TestPage, tapSlowly } from '../../../components/testPage';
import { currentToast, hideToast } from '../../../core/messages/toast';
import { navigate, push, registerRoutes } from '../../../core/navigation';
import type { Reply } from '../../../core/requests/types';
import { dispatch } from '../../../core/store';
import { laterReply, route, settled, startAnew } from '../../../models/testStore';
import { uploadPicture } from '../../../models/uploadPicture';
import { type PickedPicture, pickImageByGalleryMany } from '../../../platform/pickers';
import { agreeNote, getUserProtocolsAndNotes, type ToSign, uploadProtocol } from '../../../services/agreements';
import { AgreementUpload } from './AgreementUpload';
import { listed } from './listed';
import { MySignProtocols } from './MySignProtocols';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../models/uploadPicture');
jest.mock('../../../platform/pickers');
jest.mock('../../../services/agreements');

registerRoutes(['MySignProtocols', 'AgreementList', 'AgreementUpload']);

const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.queryByLabelText(name) ?? screen.getByText(name));
    await settled();
  });

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  tapSlowly();
  startAnew();
  hideToast();
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
});

const create_time = '2027-01-01 08:00:00';
const agreement = { id: 1, type: 1, protocol_title: '协议', create_time };
const notice = { id: 1, type: 2, is_new: 1, note_title: '须知', note_content: '' };

test.each([
  ['to sign in the newer form', { sign_status: '0', is_new: '1' }, { toSign: true }],
  ['to sign in an older one', { sign_status: 0, is_new: 2 }, { toSign: true, since: create_time }],
  ['of form 0 as a text', { sign_status: 0, is_new: '0' }, { toSign: true, since: create_time }],
  ['of form 0 as a number', { sign_status: 0, is_new: 0 }, { toSign: true }],
  ['signed', { sign_status: '1' }, { line: { text: '已签订' } }],
  ['lapsed', { sign_status: 2 }, { line: { text: '已失效' } }],
  ['with an empty state', { sign_status: '' }, { toSign: true }],
  ['without a state', {}, { line: undefined }],
])('the list shows an agreement %s', (_, fields, shown) => {
  const { toSign, since, line } = listed({ ...agreement, ...fields });
  expect({ toSign, since, line: line && { text: line.text } }).toEqual({
    toSign: undefined,
    since: undefined,
    line: undefined,
    ...shown,
  });
});

test('a notice opens as one, whatever its form; what was opened to be read can be closed, and the list loads anew', async () => {
  const data: ToSign[] = [{ ...agreement, is_new: 1, sign_status: 0 }, notice];
  jest.mocked(getUserProtocolsAndNotes).mockResolvedValue({ ret: 200, data });
  dispatch(navigate('MySignProtocols'));
  await render(<MySignProtocols />, { wrapper: TestPage });
  await act(settled);
  await press('查看详情');
  expect(screen.getByText('我已阅读并同意')).toBeOnTheScreen();
  await press('关闭');
  await press('去签订');
  expect(screen.getByText('课程服务协议')).toBeOnTheScreen();
  await press('关闭');
  expect(getUserProtocolsAndNotes).toHaveBeenCalledTimes(3);
});

test('what is taken once its dialog was closed leaves the next one open, and shows in the list', async () => {
  const data: ToSign[] = [{ ...agreement, sign_status: 0 }, notice];
  jest.mocked(getUserProtocolsAndNotes).mockResolvedValue({ ret: 200, data });
  const { reply, answer } = laterReply<Reply>();
  jest.mocked(agreeNote).mockReturnValue(reply);
  dispatch(navigate('MySignProtocols'));
  await render(<MySignProtocols />, { wrapper: TestPage });
  await act(settled);
  await press('查看详情');
  await press('我已阅读并同意');
  await press('关闭');
  await press('去签订');
  await act(async () => {
    answer({ ret: 200, data: 1 });
    await settled();
  });
  expect(screen.getByText('关闭')).toBeOnTheScreen();
  expect(getUserProtocolsAndNotes).toHaveBeenCalledTimes(3);
});

test('of an agreement on paper the picture that is shown is handed in, and nothing without one', async () => {
  const picked = ['first', 'second'].map(
    (data): PickedPicture => ({ data, path: data, mime: 'image/png', size: 9, width: 3, height: 4 }),
  );
  jest.mocked(pickImageByGalleryMany).mockResolvedValue(picked);
  jest.mocked(uploadPicture).mockImplementation(async (_, data) => `address of ${data}`);
  jest
    .mocked(uploadProtocol)
    .mockResolvedValueOnce({ ret: 200, data: 0 })
    .mockResolvedValueOnce({ ret: '200', data: 1 });
  dispatch(navigate('AgreementList'));
  dispatch(push('AgreementUpload', { isType: 0, title: '协议', number: 5001 }));
  await render(<AgreementUpload />, { wrapper: TestPage });
  await press('上传协议');
  expect(uploadProtocol).not.toHaveBeenCalled();
  await press('选择图片');
  expect(screen.getByLabelText('已选图片').props.source).toEqual({ uri: 'first' });
  await press('上传协议');
  expect(currentToast.get()?.msg).toBe('提交失败，请重新提交或联系客服');
  await press('上传协议');
  expect(uploadProtocol).toHaveBeenCalledWith({ user_id: 7, series_number: 5001, protocol_url: 'address of first' });
  expect(route().name).toBe('AgreementList');
});
