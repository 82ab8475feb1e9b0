import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { flattenSet } from '../../../components/question/rules';
import { item } from '../../../components/question/rules/fixture';
import { TestPage } from '../../../components/testPage';
import { waitingNote } from '../../../components/useWaitingSign';
import { currentToast } from '../../../core/messages/toast';
import { laterReply } from '../../../models/testStore';
import { myErrorGetKnowledgeDetail } from '../../../services/mistakes';
import { KnowledgePoints } from './KnowledgePoints';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));
jest.mock('../../../services/mistakes');

test('on a slow line the text of the point that was tapped last comes, and no other', async () => {
  const points = { knoeledge_name: '存货的确认,存货的计量', knowledge_id: '1,2' };
  const [question] = flattenSet([{ testtype: '1', testlib: [item(points)] }]);
  if (!question) throw new Error('No question');
  const [first, second] = [laterReply<object>(), laterReply<object>()];
  (myErrorGetKnowledgeDetail as jest.Mock).mockReturnValueOnce(first.reply).mockReturnValueOnce(second.reply);
  await render(<KnowledgePoints isNight={false} question={question} />, { wrapper: TestPage });
  await fireEvent.press(screen.getByText('存货的确认'));
  await fireEvent.press(screen.getByText('存货的计量'));
  await waitFor(() => expect(currentToast.get()?.msg).toBe(waitingNote));

  const textOf = (knowledge_name: string) => ({
    ret: 200,
    data: { knowledge_name, chapter_name: '1 存货', knowledge_desc: `${knowledge_name}：` },
  });
  await act(async () => first.answer(textOf('存货的确认')));
  expect(screen.queryByText('知识点出处：')).toBeNull();
  await act(async () => second.answer(textOf('存货的计量')));
  screen.getByText('知识点出处：');
  expect(screen.getAllByText('存货的计量')).toHaveLength(2);
  expect(currentToast.get()).toBeNull();
});
