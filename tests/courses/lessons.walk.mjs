/*
 * Plays a student's way through a stage he subscribes to: the hint is confirmed, the code of the
 * account is shown, forwarding its picture reports that WeChat isn't installed, and a lesson is
 * played. `stage` is handed to the Livelist page as its parameters.
 */
import { walk } from '../phones/walk.mjs';

/** A stage whose reminders need the code of the school's WeChat account. */
const stage = {
  courseIndexId: 5100,
  courseIndexName: '中级会计实务VIP全程班',
  lastCourseId: 5100,
  softName: '会计中级VIP全程班',
  softId: 301,
  shiftid: 5110,
  courseid: 5110,
  headName: '精讲班',
  stageid: 5112,
  stageName: '习题强化',
  oldShiftId: 95110,
  isLive: 0,
  xkID: '',
  istype: 1,
  isCourseType: '常规课程',
};

walk(
  'a student subscribes to a stage, and plays a lesson',
  { as: ['13800000005', 3, 'Livelist', stage] },
  async ({ tap, see }) => {
    await tap('我知道了');
    await tap('订阅');
    await see('请在微信中打开，识别二维码并关注公众号');
    await tap('转发图片到微信');
    await see('分享失败,请安装微信');
    await tap('播放');
    await see('分享好友');
  },
);
