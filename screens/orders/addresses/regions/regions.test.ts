/*
 * Checks the region tables against one another: codes must nest from province to city to county,
 * and an address's names must lead to the right codes. The tests read the real names, so a change
 * in that data can fail them.
 */
import { areas, cities, findRegions, provinces, type Region, within } from './tables';

const named = (table: readonly Region[], name: string) => table.find((region) => region.name === name) as Region;
const namesOf = (table: readonly Region[]) => table.map(({ name }) => name);

test('each province has its cities, and each city something to choose', () => {
  expect(provinces).toHaveLength(31);
  for (const province of provinces) expect(within(province, cities)).not.toHaveLength(0);
  expect(cities.filter((city) => within(city, areas).length === 0)).toEqual([]);
  // Joining the cities province by province must give back the whole table in its order, so no
  // city is left outside a province or counted twice.
  expect(provinces.flatMap((province) => within(province, cities))).toEqual(cities);
  expect(cities.flatMap((city) => within(city, areas))).toEqual(areas);
});

test.each([
  ['北京市', ['市辖区'], '东城区'],
  ['重庆市', ['市辖区', '县'], '万州区'],
  ['广东省', expect.arrayContaining(['广州市', '东莞市']), '荔湾区'],
])('%s', (name, expected, county) => {
  const found = within(named(provinces, name), cities);
  expect(namesOf(found)).toEqual(expected);
  expect(within(found[0] as Region, areas)[0]?.name).toBe(county);
});

test('a city that has no counties counts as its own', () => {
  expect(namesOf(within(named(cities, '东莞市'), areas))).toEqual(['东莞市']);
});

test('an address is found by its names, each within the one before', () => {
  const codes = (provincename: string, cityname: string, region: string) =>
    findRegions({ provincename, cityname, region }).map((found) => found?.code);
  expect(codes('上海市', '市辖区', '浦东新区')).toEqual(['31', '3101', '310115']);
  // 南汇县 isn't among the cities of 31, so the search ends there and 浦东新区 is never looked up.
  expect(codes('上海市', '南汇县', '浦东新区')).toEqual(['31', undefined, undefined]);
});
