import { modelShow } from '../../core/messages';
import { appConfig } from '../../core/settings';
import { changeKept, local, readKept } from '../../core/storage';
import { currentMajorRecord } from '../../models/app/currentSubject';
import type { AppState } from '../../models/app/state';
import type { Id } from '../../services/records';
import { customerServiceAccount, routePushConsultWeChat } from '../customerService';

const key = 'expirationReminder';

/** Whom today's reminders were shown to, and for which majors. */
type Reminded = { userId: Id; majorId: Id[] }[];

type Course = { userId: Id; majorId: Id; courseName: string };

/** The ms left of today; at least 1, since storage keeps what has no lifetime for good. */
export function endDayTimestamp(now = new Date()) {
  const tomorrow = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1);
  return Math.max(1, tomorrow.getTime() - 1 - now.getTime());
}

/** The dearest of the current major's courses that are about to end. */
export function handleExpireInfo(app: AppState): Course | undefined {
  const major = currentMajorRecord(app);
  const [course] = [...(major?.expire_info ?? [])].sort((a, b) => Number(b.sales_price) - Number(a.sales_price));
  return major && course && { userId: app.user.id ?? '', majorId: major.id, courseName: course.course_name };
}

const shape = [{ majorId: [] }] as const;

export const wasReminded = async ({ userId, majorId }: Course) =>
  (await readKept<Reminded>(key, shape)).some((record) => record.userId === userId && record.majorId.includes(majorId));

export async function saveExpireMajor({ userId, majorId }: Course) {
  const add = (reminded: Reminded) => {
    const own = reminded.find((record) => record.userId === userId)?.majorId ?? [];
    const others = reminded.filter((record) => record.userId !== userId);
    return [...others, { userId, majorId: [...own, majorId] }];
  };
  await changeKept(key, shape, add, endDayTimestamp()).catch(console.log);
}

/** The WeChat chat of an account, or without one of the account that serves the major. */
export const openCustomerService = (account: string | null | undefined, majorId: Id, page: string) =>
  routePushConsultWeChat(account || customerServiceAccount(majorId), page);

/** Reminds the user, once a day and major, of a course that is about to end. Only who has seen the tab's guide. */
export async function handelExpirationTips(app: AppState, page: '课程首页' | '题库首页') {
  if (!(await local.get(page === '课程首页' ? 'SVipIndex1' : 'TiKuIndex1'))) return;
  const course = handleExpireInfo(app);
  if (!course || (await wasReminded(course))) return;
  await saveExpireMajor(course);
  modelShow({
    title: '到期提醒',
    content: `您购买的${course.courseName || '课程'}使用期限即将截止，请联系客服延期续费使用！`,
    confirmText: '联系客服',
    onConfirm: () => openCustomerService(appConfig.customerServiceRenewal, course.majorId, page),
    isShowBorderCancelBtn: true,
    iconPath: appConfig.expiryReminderPicture,
  });
}
