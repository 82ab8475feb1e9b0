import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Reply } from '../../../core/requests';
import { dispatch } from '../../../core/store';
import { laterReply } from '../../../models/testStore';
import { saveErrorTag } from '../../../services/mistakes';
import { delQuestionNote, saveQuestionNote } from '../../../services/notes';
import { waitingNote } from '../../useWaitingSign';
import { TestAnaly } from '../analysis/TestAnaly';
import { drawQuestions, toast } from '../drawQuestions';
import type { QuestionItem } from '../rules';
import { question } from '../rules/fixture';
import { NotesComponent } from './NotesComponent';

jest.mock('../../../services/notes');
jest.mock('../../../services/mistakes');

const tap = (text: string) => fireEvent.press(screen.getByText(text));
const write = (text: string) => fireEvent.changeText(screen.getByLabelText('题目笔记'), text);
const drawAnalysis = async (fields: Partial<QuestionItem>) => {
  const { list } = await drawQuestions(
    (view) => <TestAnaly {...view} set={{ testid: 50 }} setType="chapter" />,
    question(fields),
  );
  return list;
};

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test.each([
  ['refused', async () => ({ ret: 500, msg: '内容违规' }), '提交失败--内容违规'],
  [
    'lost',
    async () => {
      throw new TypeError('Failed to fetch');
    },
    '提交失败--网络连接失败,请检查网络',
  ],
])('a save that is %s keeps the old note, and the new text in the open sheet', async (_, answer, said) => {
  jest.mocked(saveQuestionNote).mockImplementationOnce(answer).mockResolvedValueOnce({ ret: 200 });
  const list = await drawAnalysis({ qid: 9, note_content: '旧的' });
  await tap('修改');
  await write('新的');
  await tap('添加');
  expect([toast(), list.current()?.note_content]).toEqual([said, '旧的']);
  expect(screen.getByLabelText('题目笔记')).toHaveProp('value', '新的');

  await tap('添加');
  expect([toast(), list.current()?.note_content]).toEqual(['笔记添加成功！', '新的']);
  expect(screen.queryByLabelText('题目笔记')).toBeNull();
  expect(saveQuestionNote).toHaveBeenLastCalledWith(
    expect.objectContaining({ relation_id: 9, note_type: 1, content: '新的', source_type: 'chapter', source_id: 50 }),
  );
});

test('an emptied note is not saved and stays as it was', async () => {
  const list = await drawAnalysis({ note_content: '旧的' });
  await tap('修改');
  await write('');
  await tap('添加');
  expect([toast(), list.current()?.note_content]).toEqual(['请填写内容！', '旧的']);
  expect(saveQuestionNote).not.toHaveBeenCalled();
});

test('a note goes once the server has deleted it', async () => {
  jest.mocked(delQuestionNote).mockResolvedValueOnce({ ret: 500, msg: '稍后再试' }).mockResolvedValueOnce({ ret: 200 });
  const list = await drawAnalysis({ note_content: '旧的' });
  await tap('删除');
  await tap('确定');
  expect([toast(), list.current()?.note_content]).toEqual(['提交失败--稍后再试', '旧的']);
  await tap('确定');
  screen.getByText('暂无笔记');
  expect(list.current()?.note_content).toBeNull();
  expect(delQuestionNote).toHaveBeenLastCalledWith(expect.objectContaining({ content: '' }));
});

test('a deletion on a slow line says that it is on its way', async () => {
  const late = laterReply<Reply>();
  jest.mocked(delQuestionNote).mockReturnValueOnce(late.reply);
  await drawAnalysis({ note_content: '旧的' });
  await tap('删除');
  await tap('确定');
  await waitFor(() => expect(toast()).toBe(waitingNote));
  await act(async () => late.answer({ ret: 200 }));
  expect(toast()).toBeUndefined();
});

test('a note on a knowledge point names no set', async () => {
  const onNote = jest.fn();
  jest.mocked(saveQuestionNote).mockResolvedValue({ ret: '200' });
  await drawQuestions(
    ({ setup }) => <NotesComponent note="" onNote={onNote} relationId={3} setup={setup} />,
    question(),
  );
  await tap('+ 添加笔记');
  await fireEvent.changeText(screen.getByLabelText('知识点笔记'), '重点');
  await tap('添加');
  expect(onNote).toHaveBeenCalledWith('重点');
  const [sent] = jest.mocked(saveQuestionNote).mock.lastCall ?? [];
  expect(sent).toMatchObject({ relation_id: 3, note_type: 2 });
  expect(sent).not.toHaveProperty('source_type');
});

test('tags are saved together in the order of the school, and stay chosen when that fails', async () => {
  jest.mocked(saveErrorTag).mockResolvedValueOnce({ ret: 200, data: 1 }).mockResolvedValue({ ret: 200, data: 0 });
  const list = await drawAnalysis({ test_result: '2', error_tag: null });
  expect(screen.queryByText(/错题标签/)).toBeNull();
  const AllTestErrorTag = ['粗心', '遗忘', '混淆'].map((tag_name, place) => ({ id: `${place + 1}`, tag_name }));
  await act(async () => dispatch({ type: 'app/updateState', payload: { AllTestErrorTag } }));
  await tap('混淆');
  expect(toast()).toBeUndefined();
  await tap('粗心');
  expect(jest.mocked(saveErrorTag).mock.calls.map(([fields]) => fields.tag_set)).toEqual(['3', '1,3']);
  expect(toast()).toBe('错题标签保存失败');
  expect(list.current()?.error_tag).toBe('3,1');
});
