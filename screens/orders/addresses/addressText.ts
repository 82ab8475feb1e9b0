import type { Address } from '../../../services/records';

/** An address in one line. */
export const addressText = ({ provincename, cityname, region, detailinfo }: Partial<Address>) =>
  [provincename, cityname, region, detailinfo].join('');
