/*
 * Plays downloads from the press on a document to its record on the phone, through both lists that
 * offer them. The transfer, the check of the right and WeChat are played by mocks, while the
 * records and the state in `documentCopies` are the real ones. That state belongs to the module
 * and outlives a test, so a test that starts a download also has to end it: otherwise the next one
 * would be refused as a second at the same time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appendRecord, readFile, replaceRecords } from '../../core/downloads';
import { currentToast, hideToast } from '../../core/messages/toast';
import { navigate, registerRoutes } from '../../core/navigation';
import type { Reply } from '../../core/requests/types';
import { dispatch } from '../../core/store';
import { watchProgress } from '../../core/watchProgress';
import { laterReply, route, settled, startAnew } from '../../models/testStore';
import { files } from '../../platform/files';
import { wechat } from '../../platform/wechat';
import { checkDownloadAuth, type DocumentFile } from '../../services/documents';
import { TestPage } from '../testPage';
import { removeCopy } from './documentCopies';
import { PdfDownloadTypeList } from './PdfDownloadTypeList';
import { PdfDownloadView } from './PdfDownloadView';

jest.mock('../../services/documents');
// This watch has no clock and stops nothing by itself; a test that needs a standstill calls the
// callback that was handed to it.
jest.mock('../../core/watchProgress', () => ({ watchProgress: jest.fn(() => ({ moved() {}, stop() {} })) }));
const check = jest.mocked(checkDownloadAuth);
const launch = jest.spyOn(wechat, 'launchMiniProgram').mockResolvedValue({});
jest.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
registerRoutes(['DownDetail']);

const records = 'Tarvel/XUE/newDownRecord.txt';
const documents: DocumentFile[] = ['存货 / 100% & 导图', '固定资产', '整理中'].map((file_name, place) => ({
  id: place + 1,
  category_id: 31,
  file_name,
  file_type: 'PDF',
  file_size: 2,
  file_url: file_name === '整理中' ? '' : `https://files/${place}.pdf`,
}));

/** The next download, which goes on as the test says. */
function playDownload() {
  // Set as soon as the download begins, since a promise runs its executor at once. `fail` and
  // `arrive` therefore work only after the press that starts it.
  let settle: { resolve: (size: number) => void; reject: (error: Error) => void };
  let tell: (percent: number) => void = () => {};
  let path = '';
  // Holds for one download only, so each press that is to fetch something needs its own
  // `playDownload` before it.
  jest.spyOn(files, 'download').mockImplementationOnce((_address, to, onProgress) => {
    path = to;
    tell = (percent) => onProgress({ percent, loaded: percent, total: 100 });
    const done = new Promise<number>((resolve, reject) => {
      settle = { resolve, reject };
    });
    // Stopping rejects `done`, so a stopped transfer takes the same way as a failed one.
    return { done, stop: () => settle.reject(new Error('stopped')) };
  });
  // Waits inside `act` until the work that a step sets off has settled, so that the next line of a
  // test sees the finished screen.
  const after = (step: () => unknown) =>
    act(async () => {
      await step();
      await settled();
    });
  return {
    path: () => path,
    progress: (percent: number) => after(() => tell(percent)),
    fail: () => after(() => settle.reject(new Error('HTTP 404'))),
    arrive: () =>
      after(async () => {
        // The file has to be there before the promise resolves: the copies are looked for right
        // afterwards, and a record without its file doesn't count.
        await files.write(path, 'PDF');
        settle.resolve(3);
      }),
  };
}

const close = jest.fn();
const signIn = jest.fn();
/**
 * By default the student is signed in and has a WeChat identity. `more` is spread last and so
 * replaces any of these props.
 */
const drawSheet = async (more: Partial<Parameters<typeof PdfDownloadTypeList>[0]> = {}) => {
  const sheet = await render(
    <PdfDownloadTypeList
      categoryId="31"
      closeDownload={close}
      downloadData={documents}
      goLandingPage={signIn}
      isLogin
      majorId={3}
      userInfo={{ union_id: 'wx' }}
      {...more}
    />,
    { wrapper: TestPage },
  );
  // Opening a list starts a search for the copies. Until it has ended, the list still goes by what
  // an earlier test left in the module.
  await act(settled);
  return sheet;
};
/**
 * The captions from top to bottom, one for each document that shows one of the three.
 */
const controls = () => screen.getAllByText(/^(下载|查看|下载中)$/).map(({ props }) => props.children);
/**
 * Counts only the captions that can be pressed for a file. '下载中' doesn't match, so while a
 * document shows it, those below move up by one place.
 */
const press = (place: number) =>
  act(async () => {
    await fireEvent.press(screen.getAllByText(/^(下载|查看)$/)[place] as never);
    await settled();
  });
const said = () => currentToast.get()?.msg;

beforeEach(async () => {
  startAnew();
  // Gives each test the same page to start from; the last one expects to be still there after a
  // refused opening.
  dispatch(navigate('UserInfo'));
  hideToast();
  // Forgets the calls but keeps the implementations, so WeChat stays installed and its launch
  // harmless in every test.
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  check.mockResolvedValue({ ret: 200, data: { permission: true } });
  await files.makeFolder('Tarvel/XUE/ppt');
  // Files of an earlier test aren't removed here, but without a record none of them is taken for a
  // copy.
  await replaceRecords(records, []);
});

test('one document arrives at a time, and every list shows it', async () => {
  const download = playDownload();
  const { unmount } = await drawSheet();
  await press(0);
  // The name loses its spaces and its slash, which would otherwise begin another folder. Major 3,
  // category 31 and document 1 follow, so equal names in different places don't overwrite each
  // other.
  expect(download.path()).toBe('Tarvel/XUE/ppt/存货100%&导图-3-31-1.pdf');
  expect(screen.getAllByRole('button', { busy: true })).toHaveLength(1);
  await download.progress(40);
  // The arrival is kept outside the list, so closing the sheet doesn't end it and the next sheet
  // finds the 40 per cent there.
  await unmount();

  await drawSheet();
  expect(screen.getByRole('progressbar').props['aria-valuenow']).toBe(40);
  await press(0);
  expect(said()).toBe('当前正在下载，请稍候！');
  await download.arrive();
  expect(controls()).toEqual(['查看', '下载', '下载']);
  const path = `${files.documents}/${download.path()}`;
  expect(await readFile(records)).toEqual([{ majorid: 3, id: 1, cid: '31', path }]);

  await press(0);
  expect(close).toHaveBeenCalledWith(0);
  expect(route()).toEqual({
    name: 'DownDetail',
    params: { isPage: 'xue', pdfPath: `file://${path}`, pdfName: documents[0]?.file_name },
  });
});

test('a document counts as downloaded only when it came whole and can be found again', async () => {
  await drawSheet();
  const refused = playDownload();
  await press(0);
  // `done` rejects before a record is written, hence the empty list of records below.
  await refused.fail();
  expect([said(), controls()[0], await readFile(records)]).toEqual(['下载失败，请稍后再试！', '下载', []]);
  hideToast();

  const unnoted = playDownload();
  await press(0);
  // Set only after the press, so that it hits the first read after the arrival, which is part of
  // noting the copy. `fetchCopy` then removes the file that has just come and passes the error on
  // to the toast.
  jest.spyOn(files, 'read').mockRejectedValueOnce(new Error('broken'));
  await unnoted.arrive();
  expect([said(), controls()[0]]).toEqual(['下载失败，请稍后再试！', '下载']);
  expect(await files.exists(unnoted.path())).toBe(false);

  await press(2);
  expect(said()).toBe('当前暂无下载数据！');
});

test('a copy that turns out to be no document can be fetched again', async () => {
  await drawSheet();
  const signInPage = playDownload();
  await press(0);
  await signInPage.arrive();
  // Ends with a new search, so the sheet that is already open offers the download again without
  // being drawn anew.
  await act(() => removeCopy(`file://${files.documents}/${signInPage.path()}`));
  expect(controls()[0]).toBe('下载');
  const document = playDownload();
  await press(0);
  await document.arrive();
  expect(controls()[0]).toBe('查看');
});

test('a document that stands still for a minute has failed, and the next can be fetched', async () => {
  await drawSheet();
  playDownload();
  await press(0);
  await act(async () => {
    // Calls what `fetchCopy` gave to the watch, as if the time were up. That stops the transfer,
    // and the `finally` of `downloadDocument` frees the place for the next document.
    jest.mocked(watchProgress).mock.lastCall?.[0]();
    await settled();
  });
  expect([said(), controls()[0]]).toEqual(['下载失败，请稍后再试！', '下载']);
  const next = playDownload();
  await press(1);
  await next.arrive();
  expect(controls()[1]).toBe('查看');
});

test('only copies that are still there mark a document, and only in their major', async () => {
  // `cid` is a number here and the sheet has the string '31': the ids have to match across both
  // forms.
  const note = (majorid: number, id: number, name: string) =>
    appendRecord(records, { majorid, id, cid: 31, path: `${files.documents}/Tarvel/XUE/ppt/${name}` });
  await files.write('Tarvel/XUE/ppt/there.pdf', 'PDF');
  // The first has a record but no file, the second a file but major 4 instead of 3. Only the third
  // fits in both, so it alone can be viewed.
  await note(3, 1, 'gone.pdf');
  await note(4, 2, 'there.pdf');
  await note(3, 3, 'there.pdf');
  await drawSheet();
  expect(controls()).toEqual(['下载', '下载', '查看']);
});

const noRight = {
  userName: 'gh_000000000000',
  type: 0,
  path: '/core/core-auto-login/core-auto-login.html?targetPageUrl=/home/home-welfare-society-adv/home-welfare-society-adv&majorId=3&isSyncMajor=true',
};
test.each([
  {
    // A clear no closes the sheet and leads to the mini program. A reply other than 200, the next
    // case, leaves the sheet open and says nothing.
    answer: async () => ({ ret: 200, data: { permission: false } }),
    outcome: { closed: 1, opened: [[noRight]], toast: undefined },
  },
  { answer: async () => ({ ret: 500 }), outcome: { closed: 0, opened: [], toast: undefined } },
  {
    // A check that throws closes the sheet too, but gives a toast instead of opening WeChat.
    answer: () => Promise.reject(new Error('lost')),
    outcome: { closed: 1, opened: [], toast: '资料下载权限获取失败！' },
  },
])('without a right nothing is downloaded', async ({ answer, outcome }) => {
  const download = jest.spyOn(files, 'download');
  check.mockImplementationOnce(answer as typeof checkDownloadAuth);
  await drawSheet();
  await press(0);
  expect({ closed: close.mock.calls.length, opened: launch.mock.calls, toast: said() }).toEqual(outcome);
  expect(download).not.toHaveBeenCalled();
});

test('a late refusal leads nobody to WeChat who has gone on', async () => {
  const { reply, answer } = laterReply<Reply<{ permission: boolean }>>();
  check.mockReturnValueOnce(reply as never);
  await drawSheet();
  await press(0);
  // The page changes while the check is still under way, so the refusal finds another route in
  // front and must do nothing.
  await act(async () => dispatch(navigate('Detail')));
  await act(async () => answer({ ret: 200, data: { permission: false } }));
  expect([close.mock.calls, launch.mock.calls]).toEqual([[], []]);
});

test('without a sign-in or a WeChat identity the sheet leads to where there is one', async () => {
  const { unmount } = await drawSheet({ isLogin: false });
  await press(0);
  expect([close.mock.calls.length, signIn.mock.calls.length, launch.mock.calls.length]).toEqual([1, 1, 0]);
  await unmount();
  await drawSheet({ userInfo: { union_id: '' } });
  await press(0);
  // The calls add up over both sheets, hence 2 for closing. The right was checked in neither, as
  // both cases end before that.
  expect([close.mock.calls.length, check.mock.calls.length]).toEqual([2, 0]);
  const page = '/home/home-data-details/home-data-details?categoryId=31&majorId=3';
  // The page has a query of its own. Unencoded, its `&majorId=3` would be read as a parameter of
  // the outer path.
  expect(launch.mock.calls[0]?.[0].path).toBe(
    `/core/core-auto-login/core-auto-login?targetPageUrl=${encodeURIComponent(page)}`,
  );
});

test('of all categories one is unfolded; what arrives is counted, and opens for who is signed in', async () => {
  const count = jest.fn();
  const list = (isLogin: boolean) => (
    <PdfDownloadView
      addDownloadCountData={count}
      downloadData={[
        { category_id: 31, category_name: '导图', file_list: documents },
        { category_id: 32, category_name: '公式', file_list: [] },
      ]}
      goLandingPage={signIn}
      isLogin={isLogin}
      majorId={3}
      majorName="会计中级"
      subjectName="中级会计实务"
    />
  );
  const { rerender } = await render(list(true), { wrapper: TestPage });
  await act(settled);
  const download = playDownload();
  await press(1);
  // In this list the file's name holds only major, category and document, without the title that
  // the sheet puts first.
  expect(download.path()).toBe('Tarvel/XUE/ppt/3-31-2.pdf');
  await download.arrive();
  expect([controls(), count.mock.calls]).toEqual([['下载', '查看', '下载'], [[documents[1]]]]);
  // The copy is still on the phone, but without a sign-in '查看' leads to the landing page and the
  // route stays as it was.
  await rerender(list(false));
  await press(1);
  expect([signIn.mock.calls.length, route().name]).toEqual([1, 'UserInfo']);

  await fireEvent.press(screen.getByText('公式'));
  expect(screen.queryByText('固定资产')).toBeNull();
  await fireEvent.press(screen.getByText('导图'));
  // The first press unfolds the category again and the second folds it, so it is possible that
  // none is open.
  await fireEvent.press(screen.getByText('导图'));
  expect(screen.queryByText('固定资产')).toBeNull();
});
