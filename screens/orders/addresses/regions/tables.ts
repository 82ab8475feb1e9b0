import type { Address } from '../../../../services/records';
import names from './names.json';

/** The code of a province has 2 digits, that of a city 4 and that of a county 6; it begins with that of the region around it. */
export interface Region {
  code: string;
  name: string;
}

const regions: Region[] = Object.entries(names).map(([code, name]) => ({ code, name }));
const withDigits = (digits: number) => regions.filter(({ code }) => code.length === digits);

export const provinces = withDigits(2);
export const cities = withDigits(4);
export const areas = withDigits(6);

/** The rows of a table that lie in a region. */
export const within = (region: Region, table: readonly Region[]) =>
  table.filter(({ code }) => code.startsWith(region.code));

/** Province, city and county of an address, which knows only their names; several cities are named "市辖区". */
export function findRegions({ provincename, cityname, region }: Partial<Address>): (Region | undefined)[] {
  const named = (table: readonly Region[], wanted?: string) => table.find(({ name }) => name === wanted);
  const province = named(provinces, provincename);
  const city = province && named(within(province, cities), cityname);
  return [province, city, city && named(within(city, areas), region)];
}
