type Id = number | string | null | undefined;

/** A copy down to the last list and record. */
export function deepCopy<T>(value: T): T {
  if (Array.isArray(value)) return value.map(deepCopy) as T;
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, deepCopy(entry)])) as T;
}

/** A copy in a new order, each as likely as any other. */
export function shuffled<T>(list: readonly T[]): T[] {
  const left = [...list];
  return list.flatMap(() => left.splice(Math.floor(Math.random() * left.length), 1));
}

type Keyed<K extends string> = Partial<Record<K, Id>>;

/** Shares items out to the groups that have the same number under a key; groups without any are left out. */
export const sortByChapterId = <K extends string, I extends Keyed<K>, G extends Keyed<K>>(
  groups: readonly G[],
  items: readonly I[],
  key: K,
): (G & { data: I[] })[] =>
  groups
    .map((group) => ({ ...deepCopy(group), data: items.filter((item) => Number(item[key]) === Number(group[key])) }))
    .filter(({ data }) => data.length > 0);

type Chapter = Keyed<'chapter_id'> & { data: Keyed<'chapter_id'>[] };

/** The first entries of all groups together, in their groups again; without `flatten`, the first groups. */
export function getSomeData<G extends Chapter>(groups: readonly G[], flatten = true, first = 0, second = 0): G[] {
  const count = first + second;
  if (!flatten) return deepCopy(groups.slice(0, count));
  const items = groups.flatMap(({ data }) => data).slice(0, count);
  return sortByChapterId(groups, items, 'chapter_id') as G[];
}

interface Lesson {
  canPlay?: boolean;
  coursedetails?: Lesson[];
}

/** Opens the first `limit` free lessons of a course and closes the others; `nested`: the lessons stand in chapters. */
export function courseCounts<C extends { freecourse: { coursedetails: Lesson[] }[] }>(
  course: C,
  nested: boolean,
  limit: number,
): C {
  const [free, ...others] = course.freecourse;
  if (!free) return course;
  let place = 0;
  const mark = (lesson: Lesson): Lesson => {
    place += 1;
    return { ...lesson, canPlay: place <= limit };
  };
  const coursedetails = free.coursedetails.map((entry) =>
    nested ? { ...entry, coursedetails: entry.coursedetails?.map(mark) } : mark(entry),
  );
  return { ...course, freecourse: [{ ...free, coursedetails }, ...others] };
}
