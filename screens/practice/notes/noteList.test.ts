import { currentToast, hideToast } from '../../../core/messages/toast';
import { registerModel } from '../../../core/store';
import { models } from '../../../models';
import { MyNoteGetQuestionList, type Note } from '../../../services/tikuReading';
import { MyNoteDelQuestionNote } from '../../../services/tikuSaving';
import { createNoteList, hasMore } from './noteList';

jest.mock('../../../services/tikuReading');
jest.mock('../../../services/tikuSaving');

const pageSize = 15;
let stored: Note[];

beforeEach(() => {
  for (const model of models) registerModel(model);
  stored = Array.from({ length: 40 }, (_, id) => ({ id, relation_id: id, content: '', update_time: '' }));
  jest.mocked(MyNoteGetQuestionList).mockImplementation(async ({ pageNum }) => ({
    ret: '200',
    data: {
      question_note: stored.slice((Number(pageNum) - 1) * pageSize, Number(pageNum) * pageSize),
      total_count: stored.length,
      page_count: String(Math.ceil(stored.length / pageSize)),
    } as never,
  }));
  jest.mocked(MyNoteDelQuestionNote).mockImplementation(async ({ relation_id }) => {
    stored = stored.filter((note) => note.relation_id !== relation_id);
    return { ret: 200 };
  });
});

afterEach(hideToast);

const ids = (notes: readonly Note[]) => notes.map(({ id }) => id);

test.each([1, 16, 20])('after %d deletions no note is missed or listed twice', async (deletions) => {
  const list = createNoteList(1);
  await list.open();
  await list.more();
  for (let count = 0; count < deletions; count += 1) await list.remove(list.held.get().notes[0] as Note);
  expect(list.held.get().total).toBe(40);
  for (let turn = 0; turn < 4 && hasMore(list.held.get()); turn += 1) await list.more();
  expect(ids(list.held.get().notes)).toEqual(ids(stored));
  expect(list.held.get().total).toBe(40 - deletions);
});

test('without its only note the list is empty', async () => {
  stored = stored.slice(0, 1);
  const list = createNoteList(1);
  await list.open();
  await list.remove(list.held.get().notes[0] as Note);
  expect(list.held.get()).toMatchObject({ notes: [], total: 0 });
});

test('a further page that fails can be asked for again, and a tap while one is on its way counts for nothing', async () => {
  const list = createNoteList(1);
  await list.open();
  jest.mocked(MyNoteGetQuestionList).mockResolvedValueOnce({ ret: 500, msg: '系统繁忙' });
  const failing = list.more();
  expect(list.held.get().isLoading).toBe(true);
  void list.more();
  await failing;
  expect(currentToast.get()?.msg).toBe('我的笔记列表获取失败---系统繁忙');
  expect(list.held.get()).toMatchObject({ isLoading: false, page: 1 });
  jest.mocked(MyNoteGetQuestionList).mockRejectedValueOnce(new Error('lost'));
  await list.more();
  expect(list.held.get().isLoading).toBe(false);
  await list.more();
  expect(ids(list.held.get().notes)).toEqual(ids(stored.slice(0, 30)));
});

test('a refused deletion leaves the note where it is', async () => {
  const list = createNoteList(1);
  await list.open();
  jest.mocked(MyNoteDelQuestionNote).mockResolvedValueOnce({ ret: 500, msg: '系统繁忙' });
  expect(await list.remove(list.held.get().notes[3] as Note)).toBe(false);
  expect(list.held.get().notes).toHaveLength(15);
  expect(currentToast.get()?.msg).toContain('系统繁忙');
});
