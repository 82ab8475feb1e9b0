import { answerQueue } from '../../../models/answerQueue';
import { startAnew } from '../../../models/testStore';
import { chapterReportPeriodReport, type PeriodSummary } from '../../../services/practice';
import { heldSummary, keepSummary, renewSummary } from './period';

jest.mock('../../../services/practice');

test('where the newest summary gets lost, it is asked for once more', async () => {
  startAnew();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const summaryOf = (new_total_count: number) => ({ learn_data: { new_total_count } }) as PeriodSummary;
  keepSummary(summaryOf(11));
  jest.spyOn(answerQueue, 'count').mockReturnValue(20);
  const ask = jest.mocked(chapterReportPeriodReport);
  ask.mockRejectedValueOnce(new Error('lost')).mockResolvedValueOnce({ ret: 500 });
  ask.mockResolvedValueOnce({ ret: 200, data: summaryOf(20) });
  for (let turn = 0; turn < 4; turn += 1) await renewSummary();
  expect(heldSummary()).toEqual(summaryOf(20));
  expect(ask).toHaveBeenCalledTimes(3);
});
