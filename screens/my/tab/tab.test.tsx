import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TestPage } from '../../../components/testPage';
import { registerRoutes, reset } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { startAnew } from '../../../models/testStore';
import { MyCenterIndex } from './MyCenterIndex';

registerRoutes(['HomeNavigator']);

const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 20, right: 0, bottom: 0, left: 0 } };

test.each([
  ['0', '0', []],
  [99, 0, ['99']],
  ['100', '150', ['99+', '150']],
])('%p messages and %p replies are counted as %j', async (allUnreadMsgCt, feedbackUnreadMsgCt, badges) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  dispatch(reset('HomeNavigator'));
  const unReadNum = { allUnreadMsgCt, feedbackUnreadMsgCt };
  await act(async () =>
    dispatch({ type: 'app/updateState', payload: { user: { id: 7, show_feedback: 1 }, unReadNum } }),
  );
  await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <MyCenterIndex />
    </SafeAreaProvider>,
    { wrapper: TestPage },
  );
  expect(screen.queryAllByText(/^\d+\+?$/).map(({ props }) => String(props.children))).toEqual(badges);
});
