import { flattenSet } from '../../../components/question/rules';
import { item } from '../../../components/question/rules/fixture';
import { dispatch } from '../../../core/store';
import { answerQueue } from '../../../models/answerQueue';
import { startAnew } from '../../../models/testStore';
import { lessonKnowledgeTestSave } from '../../../services/lessonTests';
import { pointAnswers } from './pointAnswers';

jest.mock('../../../services/lessonTests');

test('answers and stars reach the school in the order in which they were given', async () => {
  startAnew();
  dispatch({ type: 'app/updateState', payload: { user: { id: 7 } } });
  const { save, collect } = pointAnswers({ chapterName: '存货', chapterid: 1, sectionid: 2 });
  const [choice, written] = flattenSet([
    {
      testlib: [
        item({ test_type: '2', test_answer: 'AC' }),
        item({ test_type: '7', test_ans: '略', test_result: '1' }),
      ],
    },
  ]);
  if (!choice || !written) throw new Error('no questions');
  jest.mocked(lessonKnowledgeTestSave).mockResolvedValue({ ret: 200 });
  save({ ...choice, test_ans: 'A' });
  save({ ...choice, test_ans: 'AC' });
  collect(choice, true);
  save(written);
  await answerQueue.flush();
  const sent = jest.mocked(lessonKnowledgeTestSave).mock.calls.map(([fields]) => fields);
  expect(sent.filter(({ qid }) => qid === choice.qid)).toMatchObject([
    { testanswer: 'A', result: '2' },
    { testanswer: 'AC', result: '1' },
    { save_type: 'collect', testanswer: 1, chapter_id: 1, knowledge_id: 2 },
  ]);
  expect(sent.find(({ qid }) => qid === written.qid)).toMatchObject({ save_type: 'test', result: '1' });
});
