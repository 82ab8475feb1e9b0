import type { ReactElement } from 'react';
import { modelHide } from '../../core/messages';
import { currentOverlay } from '../../core/messages/overlay';
import { currentToast, hideToast } from '../../core/messages/toast';
import { local } from '../../core/storage';
import { withConsent } from './consentGate';

jest.mock('../../platform/os', () => ({ os: 'android' }));
const setOs = (os: string) => Object.assign(jest.requireMock('../../platform/os'), { os });

const signIn = jest.fn();
const asked = () => currentOverlay.get()?.element as ReactElement<{ onConfirm: () => void }> | undefined;
const noTick = '请同意用户隐私协议';

afterEach(async () => {
  hideToast();
  modelHide();
  signIn.mockClear();
  await local.remove('isShowPower');
});

test('an Android user consents once, whatever the tick says', async () => {
  setOs('android');
  await withConsent(false, signIn);
  expect(currentToast.get()).toBeNull();
  asked()?.props.onConfirm();
  expect(currentToast.get()?.msg).toBe(noTick);
  modelHide();
  await withConsent(true, signIn);
  expect(asked()).toBeUndefined();
  expect(signIn).toHaveBeenCalledTimes(1);
});

test('without an answer nothing is stored and nobody signs in', async () => {
  setOs('android');
  await withConsent(true, signIn);
  modelHide();
  await withConsent(true, signIn);
  expect(asked()).toBeDefined();
  expect(signIn).not.toHaveBeenCalled();
});

test('on an iPhone the tick alone counts', async () => {
  setOs('ios');
  await withConsent(false, signIn);
  expect(currentToast.get()?.msg).toBe(noTick);
  await withConsent(true, signIn);
  expect(signIn).toHaveBeenCalledTimes(1);
  expect(asked()).toBeUndefined();
});
