import type { NewAccount } from '../school.ts';

/** This one has been practising for weeks. */
export const earlierStudent = 10005;

/** This one has just joined and bought courses: every first-time window waits for him. */
export const newcomer = 10006;

/** This one practises trial lectures. */
export const lecturer = 10008;

/** Who can sign in from the first day; everyone else registers. All share one password. */
export const accounts: NewAccount[] = [
  {
    id: 10001,
    user_nicename: '小林同学',
    user_phone: '13800000001',
    user_qq: '10001',
    sex: '0',
    birthday: '1996-04-12',
    user_def_major_id: 3,
    union_id: 'wechat-10001',
    open_id: 'open-10001',
  },
  {
    id: 10002,
    user_nicename: '备考的阿杰',
    user_phone: '13800000002',
    sex: '1',
    birthday: '1994-09-30',
    user_def_major_id: 3,
    need_bind_wechat: 1,
  },
  {
    id: 10003,
    user_nicename: '中级一次过',
    user_phone: '13800000003',
    sex: '0',
    birthday: '1991-01-08',
    user_def_major_id: 3,
    union_id: 'wechat-10003',
    open_id: 'open-10003',
    vip: [3],
  },
  { id: 10004, user_nicename: '晚自习', user_phone: '13800000004' },
  {
    id: earlierStudent,
    user_nicename: '每天进步一点点',
    user_phone: '13800000005',
    image_icon: '/files/tvl_we_app/teacher/33.jpg',
    sex: '1',
    birthday: '1989-11-23',
    user_def_major_id: 3,
    union_id: 'wechat-10005',
    open_id: 'open-10005',
    vip: [3],
  },
  {
    id: newcomer,
    user_nicename: '新来的小周',
    user_phone: '13800000006',
    sex: '1',
    birthday: '1998-06-17',
    user_def_major_id: 3,
    union_id: 'wechat-10006',
    open_id: 'open-10006',
    vip: [3, 14, 17, 18],
  },
  {
    id: 10007,
    user_nicename: '',
    user_phone: '13800000007',
    user_def_major_id: 3,
    union_id: 'wechat-10007',
    open_id: 'open-10007',
  },
  {
    id: lecturer,
    user_nicename: '未来的语文老师',
    user_phone: '13800000008',
    sex: '0',
    birthday: '2001-03-21',
    user_def_major_id: 19,
    union_id: 'wechat-10008',
    open_id: 'open-10008',
    vip: [19],
  },
];

export const samplePassword = 'abc123';
