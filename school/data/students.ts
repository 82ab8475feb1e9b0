const student = (
  user_phone: string,
  user_nicename: string,
  max_continuity_count: number,
  clock_in_count: number,
  picture?: number,
) => ({
  user_phone,
  user_nicename,
  max_continuity_count,
  clock_in_count,
  image_icon: picture ? `/files/students/${picture}.png` : '',
});

/** The other students, with the days on which they studied: in a row and in all. Some have no name or no picture. */
export const students = [
  student('13900010001', '早起背分录', 96, 131, 1),
  student('13900010002', '不过不改名', 88, 142, 2),
  student('13900010003', '梧桐树下', 73, 80, 3),
  student('13900010004', '', 61, 118),
  student('13900010005', '小满', 52, 97, 4),
  student('13900010006', '会计人老周', 45, 45),
  student('13900010007', '今年一定过三科', 38, 102, 2),
  student('13900010008', '一杯拿铁加两份冰和一整套历年真题', 31, 64, 3),
  student('13900010009', '', 26, 33),
  student('13900010010', '北方的河', 19, 71, 1),
  student('13900010011', '橙子', 14, 22, 4),
  student('13900010012', '慢慢来', 11, 58),
  student('13900010013', '阿宁', 6, 19, 1),
  student('13900010014', '', 3, 5),
];
