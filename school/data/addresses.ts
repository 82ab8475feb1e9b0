/*
 * Sample address books keyed by student id, with a helper that turns positional arguments into
 * address records.
 */
import type { Address } from '../mall/addresses.ts';

/**
 * The triple runs province, city, district. Leaving out the last argument gives 0; in each book
 * exactly one address passes 1, as 812 does for student 10005.
 */
const address = (
  id: number,
  username: string,
  telnumber: string,
  [provincename, cityname, region]: [string, string, string],
  detailinfo: string,
  default_option = 0,
): Address => ({ id, username, telnumber, provincename, cityname, region, detailinfo, default_option });

/** The address books of students; the others have none yet. */
export const addresses: Record<number, Address[]> = {
  10003: [
    address(801, '陈晓雨', '13800000003', ['新疆维吾尔自治区', '乌鲁木齐市', '天山区'], '光明路88号2单元501室', 1),
  ],
  10005: [
    address(811, '王小满', '13800000005', ['北京市', '市辖区', '海淀区'], '学院路37号院6号楼1203室'),
    address(
      812,
      '王小满公司',
      '13800000005',
      ['浙江省', '杭州市', '西湖区'],
      '文三路259号昌地火炬大厦1号楼九层前台代收',
      1,
    ),
    address(813, '王建国', '13900000813', ['西藏自治区', '拉萨市', '城关区'], '北京中路12号'),
  ],
};
