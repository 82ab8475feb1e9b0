/*
 * Checks when the reminder of an ending course appears and how long it is remembered. Storage and
 * the overlay are the real modules, so the calls in the first test build on each other and their
 * order matters.
 */
import { currentOverlay, modelHide } from '../../core/messages/overlay';
import { local } from '../../core/storage';
import type { AppState } from '../../models/app/state';
import { endDayTimestamp, handelExpirationTips } from './expiryReminder';

/**
 * One price is text. As numbers 1280 beats 99; compared as text, '99' would win.
 */
const expire_info = [
  { course_name: '基础班', sales_price: '99' },
  { course_name: '精讲班', sales_price: 1280 },
];
const appOf = (majorId: number, userId = 1) =>
  ({
    user: { id: userId },
    currentMajor: { majorId },
    majorWithSubjectMsg: [
      { id: 1, subjects: [], expire_info },
      { id: 2, subjects: [], expire_info },
      { id: 3, subjects: [] },
    ],
  }) as unknown as AppState;

async function remindedOf(app: AppState) {
  // Takes away the last reminder, so that undefined means this call showed none.
  modelHide();
  await handelExpirationTips(app, '题库首页');
  return currentOverlay.get()?.tips.content;
}

test('each user is reminded once a day of the dearest course of each major, after the guide was seen', async () => {
  // Stops at the unseen guide before anything is remembered; otherwise the next call would stay
  // silent.
  expect(await remindedOf(appOf(1))).toBeUndefined();
  await local.set('TiKuIndex1', { pageName: 'TiKuIndex1' });
  expect(await remindedOf(appOf(1))).toContain('精讲班');
  expect(await remindedOf(appOf(1))).toBeUndefined();
  expect(await remindedOf(appOf(2))).toContain('精讲班');
  expect(await remindedOf(appOf(1))).toBeUndefined();
  expect(await remindedOf(appOf(1, 2))).toContain('精讲班');
  expect(await remindedOf(appOf(3))).toBeUndefined();
});

test('what is remembered ends with the day, in its last millisecond too', () => {
  expect(endDayTimestamp(new Date(2026, 4, 1, 23, 59, 0, 0))).toBe(59_999);
  // No time is left here, and the result is raised from 0 to 1.
  expect(endDayTimestamp(new Date(2026, 4, 1, 23, 59, 59, 999))).toBe(1);
});
