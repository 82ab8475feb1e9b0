import type { Asked } from '../asked.ts';
import { documentsOf } from '../data/documents.ts';
import { goodsOf } from '../mall/shelves.ts';

/** The goods beside a lesson of a course, a public lesson and one of a special course. */
const sold: Record<number, number[]> = { 0: [602, 603, 604, 612, 613], 1: [602, 603, 604], 2: [601] };

/** The course whose lessons come with all documents of the major; what else is sold in the major has goods alone. */
const withDocuments = 5100;

/** Goods and documents that go with a lesson's video; only major 3 has them. */
export function besideVideo(asked: Asked) {
  const major = asked.number('major_id');
  const goods = major === 3 ? goodsOf(sold[asked.number('is_open')] ?? []) : [];
  const isFull = Number(asked.optional('course_id')) === withDocuments;
  const categories = isFull ? documentsOf(major).flatMap(({ category }) => category) : [];
  return {
    goods: { has_goods: goods.length > 0, data: goods },
    categories: { has_download: categories.length > 0, data: categories },
  };
}
