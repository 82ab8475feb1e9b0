import { screen } from '@testing-library/react-native';
import { drawQuestions } from '../drawQuestions';
import type { QuestionItem } from '../rules';
import { question } from '../rules/fixture';
import { TestAnaly } from './TestAnaly';

const full = {
  test_answer: 'A',
  test_ans: 'B',
  user_test_answer: 'C',
  test_result: '2',
  test_analysis: '因为如此',
  video_analysis_url: 'x.mp4',
  knoeledge_name: '存货',
  note_content: null,
  error_tag: null,
} satisfies Partial<QuestionItem>;
const sets = { set: {}, setType: 'chapter' } as const;

test.each<[string, Partial<QuestionItem>, Partial<Parameters<typeof TestAnaly>[0]>, string[], string[]]>([
  ['all there is', full, sets, ['我的答案：B', '因为如此', '扩展', '知识点', '暂无笔记'], []],
  [
    'only the answer without a set',
    full,
    {},
    ['正确答案：A', '视频解析：'],
    ['我的答案：B', '扩展', '知识点', '笔记:'],
  ],
  ["a quiz's own field", full, { ...sets, answerField: 'user_test_answer' }, ['我的答案：C'], []],
  [
    'no note where none is offered',
    { test_answer: 'A' },
    sets,
    ['我的答案：'],
    ['笔记:', '知识点', '解析：', '视频解析：'],
  ],
  [
    'nothing of an empty written answer',
    { test_type: '7', test_answer: '' },
    sets,
    ['扩展'],
    ['正确答案：', '我的答案：'],
  ],
])('the analysis shows %s', async (_, fields, props, shown, hidden) => {
  await drawQuestions((view) => <TestAnaly {...view} set={{}} {...props} />, question(fields));
  for (const text of shown) screen.getByText(text);
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});
