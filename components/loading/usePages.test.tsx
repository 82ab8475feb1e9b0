import { act, renderHook } from '@testing-library/react-native';
import { startAnew } from '../../models/testStore';
import { TestPage } from '../testPage';
import { usePages } from './usePages';

test('what a late reply has loaded anew is the list that is shown by then, which stays meanwhile', async () => {
  startAnew();
  let asked = 0;
  const ask = async (tab: string) => {
    asked += 1;
    return { ret: 200, data: [{ id: `${tab} ${asked}` }] };
  };
  const rules = { entries: (data?: { id: string }[]) => data, id: ({ id }: { id: string }) => id, isLast: () => true };
  const { result, rerender } = await renderHook(({ tab }: { tab: string }) => usePages(() => ask(tab), [tab], rules), {
    initialProps: { tab: 'A' },
    wrapper: TestPage,
  });
  const { reload } = result.current;
  await rerender({ tab: 'B' });
  const seen = () => result.current.entries.map(({ id }) => id);
  expect(seen()).toEqual(['B 2']);
  await act(async () => {
    reload();
    expect(seen()).toEqual(['B 2']);
  });
  expect(seen()).toEqual(['B 3']);
  await rerender({ tab: 'A' });
  expect(seen()).toEqual(['A 4']);
});
