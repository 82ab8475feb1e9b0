import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { appStore, dispatch } from '../../../core/store';
import { startAnew } from '../../../models/testStore';
import { flattenSet, groupsOf } from '../rules';
import { item } from '../rules/fixture';
import { AnsCard, type AnsCardProps } from './AnsCard';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0, bottom: 0 }) }));

const answered = { test_ans: 'A', test_result: '2' };
const testset = [
  { alias_id: '1', testtype: '1', type_score: 2, testlib: [item(), item(answered)] },
  { alias_id: '2', testtype: '2', testlib: [] },
  { alias_id: '3', testtype: '3', testlib: [item(answered)] },
];
const onJump = jest.fn();

const open = (props: Partial<AnsCardProps> = {}) =>
  render(
    <Provider store={appStore.getStore()}>
      <AnsCard
        currentKey={0}
        onClose={() => {}}
        onJump={onJump}
        questions={flattenSet(testset)}
        setup={{ nightPattern: false }}
        visible
        {...props}
      />
    </Provider>,
  );

beforeEach(() => {
  startAnew();
  const names = ['单选题', '多选题', '判断题'].map((alias_name, place) => ({ id: place + 1, alias_name }));
  dispatch({ type: 'app/updateState', payload: { AllTestTypeData: names } });
});

test('each group has its numbers, and a tap leads to its question', async () => {
  await open();
  screen.getByText(/^单选题.*每道题2分$/);
  expect(screen.queryByText('多选题')).toBeNull();
  await fireEvent.press(screen.getByLabelText('第1题，已做'));
  expect(onJump).toHaveBeenCalledWith(2);
});

test('by knowledge point the numbers go on; a set that keeps its empty groups names them all', async () => {
  await open({ isFlat: true });
  screen.getByLabelText(/^第3题/);
  expect(screen.queryByText(/^单选题/)).toBeNull();
  await open({ groups: groupsOf(testset) });
  screen.getByText('多选题');
});

test('the student may ask what is right and what is wrong, and how the groups score', async () => {
  await open({ hasToggle: true, hasRules: true });
  expect(screen.queryByText('错误')).toBeNull();
  await fireEvent.press(screen.getByText('显示对错'));
  screen.getByText('错误');
  screen.getByLabelText('第2题，错误');
  await fireEvent.press(screen.getByText('评分标准'));
  expect(screen.getAllByText('选择正确得分，错选、不选不得分')).toHaveLength(2);
});
