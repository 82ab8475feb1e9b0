import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { TestPage } from '../../components/testPage';
import { hideToast } from '../../core/messages/toast';
import { appConfig } from '../../core/settings';
import { local, readValue } from '../../core/storage';
import { dispatch, getState } from '../../core/store';
import { settled, startAnew } from '../../models/testStore';
import { GetCollegesWithMajors, GetMajorAuth } from '../../services/majors';
import { Selectitem } from './Selectitem';

jest.mock('../../services/majors');

const metrics = { frame: { x: 0, y: 0, width: 375, height: 667 }, insets: { top: 20, right: 0, bottom: 0, left: 0 } };

test('who goes back after a refused choice stays in his major; without a choice nothing changes', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  startAnew();
  const { currentMajor } = getState().app;
  dispatch({ type: 'app/updateState', payload: { currentMajor: { ...currentMajor, majorId: 3, subjectId: 31 } } });
  const majors = [{ id: 9, major_name: '一级建造师' }];
  jest
    .mocked(GetCollegesWithMajors)
    .mockResolvedValue({ ret: 200, data: [{ id: 4, college_name: '建工学院', majors }] } as never);
  jest.mocked(GetMajorAuth).mockResolvedValue({ ret: 500 });
  const next = () => readValue(appConfig.localMajor);
  await local.set(appConfig.localMajor, { localMajorId: 2 });
  for (const [chooses, localMajorId] of [
    [false, 2],
    [true, 3],
  ] as const) {
    const { unmount } = await render(
      <SafeAreaProvider initialMetrics={metrics}>
        <Selectitem />
      </SafeAreaProvider>,
      { wrapper: TestPage },
    );
    if (chooses) {
      await fireEvent.press(screen.getByText('一级建造师'));
      await act(settled);
      expect(await next()).toEqual({ localMajorId: 9 });
    }
    await fireEvent.press(screen.getByLabelText('返回'));
    expect(await next()).toEqual({ localMajorId });
    await unmount();
  }
});

afterAll(hideToast);
