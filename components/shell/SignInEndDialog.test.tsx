import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { modelHide, modelShow, popupShow, showToast, signInEnd } from '../../core/messages';
import { currentToast } from '../../core/messages/toast';
import { Dialog } from '../dialogs/Dialog';
import { Label } from '../Label';
import { TestPage } from '../testPage';
import { OverlayLayer } from './OverlayLayer';
import { SignInEndDialog } from './SignInEndDialog';

const reason = '您已被迫下线!';
const end = (goOn = jest.fn()) => act(async () => signInEnd.set({ reason, goOn }));
const isShown = (text: string) => !!screen.queryByText(text);

const draw = () =>
  render(
    <>
      <TestPage>
        <Dialog>
          <Label>正在交卷</Label>
        </Dialog>
      </TestPage>
      <OverlayLayer />
      <SignInEndDialog />
    </>,
  );

beforeEach(() => {
  jest.useFakeTimers();
  signInEnd.set(null);
  modelHide();
});
afterAll(() => jest.useRealTimers());

test('an ended sign-in is told before all that pages show and say, which comes once it is read', async () => {
  await draw();
  expect(isShown('正在交卷')).toBe(true);
  const goOn = jest.fn();
  await end(goOn);
  await act(async () => modelShow({ content: '不要重复购买' }));
  showToast({ msg: '交卷失败' });
  expect([reason, '正在交卷', '不要重复购买'].map(isShown)).toEqual([true, false, false]);
  expect(currentToast.get()).toBeNull();
  await fireEvent.press(screen.getByText('确认'));
  expect([reason, '正在交卷'].map(isShown)).toEqual([false, false]);
  await act(async () => jest.advanceTimersByTime(800));
  expect(goOn).toHaveBeenCalledTimes(1);
  expect(isShown('不要重复购买')).toBe(true);
});

test('it comes back when the offer of a new version is closed, unless somebody has signed in since', async () => {
  await draw();
  for (const isIn of [false, true]) {
    await end();
    await act(async () => popupShow(<Label>发现新版本</Label>));
    expect([reason, '发现新版本'].map(isShown)).toEqual([false, true]);
    if (isIn) await act(async () => signInEnd.set(null));
    await act(async () => modelHide());
    expect(isShown(reason)).toBe(!isIn);
  }
});
