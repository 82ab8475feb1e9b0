import { dispatch } from '../../core/store';
import { ExamSave } from '../../services/papers';
import { startAnew } from '../testStore';
import { answerQueue } from '.';
import { findHandedInPaper, findKeptPaper } from './keptTests';

jest.mock('../../services/papers');

const signIn = (id: number) => dispatch({ type: 'app/updateState', payload: { user: { id } } });
const handIn = (exam_id: number) =>
  answerQueue.add('ExamSave', { paper_id: 3121, exam_id, user_id: 7, examvalue: 0, subject_id: 31 });

test('what the school has taken since a list was loaded is not offered anew; what a later list says holds', async () => {
  startAnew();
  signIn(7);
  jest.mocked(ExamSave).mockResolvedValue({ ret: 200, data: { result: 1 } });
  const asOf = answerQueue.count();
  for (const attempt of [1, 2]) await handIn(attempt);
  expect(findKeptPaper(3121)).toBeUndefined();
  expect(findHandedInPaper('3121', asOf)?.exam_id).toBe(2);
  expect(findHandedInPaper(3122, asOf)).toBeUndefined();
  // The student may have deleted both by then.
  expect(findHandedInPaper(3121, answerQueue.count())).toBeUndefined();
  signIn(8);
  expect(findHandedInPaper(3121, asOf)).toBeUndefined();
});
