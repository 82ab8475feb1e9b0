const numbers = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, place) => first + place);
const daysIn = (year: number, month: number) => new Date(year, month, 0).getDate();

/** The days that can be chosen, as the wheels take them. */
export const birthdays = () =>
  numbers(1970, 2020).map((year) => ({
    [`${year}年`]: numbers(1, 12).map((month) => ({
      [`${month}月`]: numbers(1, daysIn(year, month)).map((day) => `${day}日`),
    })),
  }));

/** Where the wheels stand for a birthday such as 1996-04-12 or 1996-4-12. */
export function placeOf(birthday = '') {
  const [year = 2000, month = 1, day = 1] = birthday.split('-').flatMap((part) => Number.parseInt(part, 10) || []);
  return [`${year}年`, `${month}月`, `${day}日`];
}
