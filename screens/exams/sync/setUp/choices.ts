import type { Option } from '../../../../components/option';
import { currentStudent } from '../../../../models/app/currentStudent';
import { syncTest } from '../../../../services/chapterTests';
import type { Id } from '../../../../services/records';
import { type ChapterTestParams, severalChapters } from '../../../practice/timedTest/params';

export type Range = 'all' | 'chapters' | 'mock';

export const ranges: Option<Range>[] = [
  { id: 'all', name: '不限制' },
  { id: 'chapters', name: '划定章节' },
  { id: 'mock', name: '模拟测试' },
];

export const counts = [15, 30, 50, 80] as const;

const everything = { id: undefined, name: '全部' };

export const doneStates: Option<number | undefined>[] = [
  everything,
  { id: 0, name: '未做' },
  { id: 1, name: '做对' },
  { id: 2, name: '做错' },
];

export const levels: Option<number | undefined>[] = [
  everything,
  { id: 1, name: '简单' },
  { id: 2, name: '中等' },
  { id: 3, name: '困难' },
];

export interface QuestionType {
  alias_id: Id;
  alias_name: string;
}

export const questionTypes = (types: readonly QuestionType[] = []): Option<Id | undefined>[] => [
  everything,
  ...types.map(({ alias_id, alias_name }) => ({ id: alias_id, name: alias_name })),
];

/** What a student makes a synchronised test of. */
export interface Choices {
  range: Range;
  /** In the order in which they were picked. */
  chapters: readonly Id[];
  /** The place in `counts`. */
  count: number;
  /** The filters count only while their panel is open; closed, it keeps them. */
  isFiltered: boolean;
  /** Without a value: all. */
  filters: Pick<ChapterTestParams, 'alias_id' | 'test_does' | 'test_level'>;
}

export const firstChoices: Choices = { range: 'all', chapters: [], count: 0, isFiltered: false, filters: {} };

export interface Chapter {
  id: Id;
  chapter_name: string;
}

/** "第一章 总论" is known as "第一章". */
export const shortName = (name: string) => name.replace(/章.*$/s, '章');

export const toggled = (picked: readonly Id[], id: Id) =>
  picked.includes(id) ? picked.filter((other) => other !== id) : [...picked, id];

/** The test as the answering screen takes it. */
export function testOf(
  { range, chapters: picked, count, isFiltered, filters }: Choices,
  chapters: readonly Chapter[],
): ChapterTestParams {
  const ids = chapters.map(({ id }) => id).filter((id) => picked.includes(id));
  return {
    chapterid: severalChapters,
    testid: '',
    testType: 'cs',
    examType: '同步测试',
    examName: '同步测试',
    isTestType: '抽测',
    originalPage: 'syncTest',
    typeName: 'zj',
    test_count: counts[count],
    ...(range === 'chapters' && { chapterSet: ids.join(',') }),
    ...(isFiltered && filters),
  };
}

/** Asks whether enough questions match. */
export function askForMatches(test: ChapterTestParams) {
  const { userId, subjectId } = currentStudent();
  return syncTest({ ...test, userid: userId, user_id: userId, subid: subjectId, subject_id: subjectId });
}
