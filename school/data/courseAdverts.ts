import { advert } from './homeAdverts.ts';

/** The learning centre by major: notices, the header's service button, the link for a course that isn't found. */
export const courseAdverts: Record<number, object> = {
  3: {
    kswiper: [
      advert(601, 4, '602', '冲刺班直播课表已更新', 'adverts/service', { softids: '302' }),
      advert(602, 5, '9001_11', '今年报名时间公布', 'adverts/service'),
      advert(603, 9, '2', '本周公开课：长期股权投资', 'adverts/service'),
      advert(604, 3, '/pages/study-group', '加入学习群，领取讲义', 'adverts/service'),
      advert(605, 1, '', '节假日答疑照常', 'adverts/service'),
    ],
    right_service: advert(611, 2, '', '课程顾问', 'adverts/service', { newValue: '29' }),
    not_found_course: advert(612, 3, '/pages/find-course', '找不到课程', 'adverts/service'),
  },
  14: {
    kswiper: [advert(621, 9, '3', '实训答疑每晚八点开放', 'adverts/service')],
    right_service: '',
    not_found_course: false,
  },
};

/** The coupon that waits for the student who has just joined: its goods and its promotion. */
export const coupon = {
  ...advert(691, 13, '602_7001', '新人优惠券', 'adverts/coupon'),
  fixed_img: '/files/adverts/coupon-button.png',
};

/** The button under the lessons of a package, by its id. */
export const packageAdverts: Record<number, { title: string; [field: string]: unknown }> = {
  301: { type: 3, value: '/pages/study-group', newValue: '', title: '加入学习群', softids: '301' },
  302: { type: 4, value: '601', newValue: '', title: '升级全程班', softids: '301' },
};
