/*
 * Answers the gateway's document requests: lists, the page of a category, permissions and download
 * counts. Everything hangs on the category number, which pageOf looks up and from which filesIn
 * computes the files' numbers. addDownloadCount goes the other way, from a file's number back to
 * its category, so the two calculations have to change together.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { learningOf } from '../courses/learning.ts';
import { coursesOf } from '../courses/lessons.ts';
import { documentComments, documentPages } from '../data/documentPages.ts';
import { documentsOf, findCategory } from '../data/documents.ts';
import { cheapest, findGoods, priceOf } from '../mall/shelves.ts';
import { commentsOf } from './articlePages.ts';

function pageOf(category: number) {
  // Unknown categories are refused here, so callers can read the page without checking it.
  const page = documentPages[category];
  if (!page) throw new Refusal('没有这类资料');
  return page;
}

const filesIn = (category: number) =>
  pageOf(category).documents.map((document, place) => {
    // A document given as a bare name gets the shared handout; otherwise it is a pair of name and
    // address.
    const [name, address] = typeof document === 'string' ? [document, '/files/documents/handout.pdf'] : document;
    // The third file of category 12 is 1203. The scheme has room for 99 files in a category, as a
    // hundredth would take a number of the next one. Numbers follow position, so inserting a file
    // shifts those after it, and with them the counts stored by number.
    return {
      id: category * 100 + place + 1,
      category_id: category,
      file_name: name,
      file_type: 'PDF',
      file_size: 0.12,
      file_url: address,
    };
  });

function goodsFor(id?: number) {
  const goods = id && findGoods(id);
  // A page that names no goods, or goods that aren't found, gets no block at all, whereas goods
  // without a sku are still shown, at price 0.
  if (!goods) return undefined;
  const sku = cheapest(goods);
  return { id: goods.id, name: goods.name, price: sku ? priceOf(sku.subject) : 0 };
}

/** A category of documents with all that its page shows. */
function wholeCategory(asked: Asked, id: number) {
  // A page that doesn't say how many comments it has gets none, since slice(0, 0) is empty.
  const { suits, usage, introduction, cover, paper, course, bank, comments = 0 } = pageOf(id);
  return {
    ...findCategory(id),
    file_suit: suits,
    file_usage: usage,
    data_Introduction: introduction,
    detail_img: cover && `/files/documents/${cover}-cover.png`,
    paper_goods_info: goodsFor(paper),
    goods_info: goodsFor(course),
    tk_goods_info: goodsFor(bank),
    comments: commentsOf(asked, id, documentComments.slice(0, comments), 'download'),
    file_list: filesIn(id),
  };
}

/** The gateway's part: documents, and whether what was downloaded may still be opened. */
export const downloads: Answers = {
  // Those of a former year's course may not.
  '/course/app/v5/checkDownloadPermission': (asked) => {
    learningOf(asked, 'id');
    const open = coursesOf(asked.account, asked.number('subject_id')).filter(({ yearsAgo }) => yearsAgo === 0);
    // The course must be among the student's own in the subject sent, and of the current year.
    return { permission: open.some(({ id }) => id === asked.number('course_id')) };
  },
  '/content/Api/getDownloadList': (asked) =>
    documentsOf(asked.number('major_id')).flatMap(({ category }) =>
      category.map(({ category_id, category_name }) => ({
        category_id,
        category_name,
        file_list: filesIn(category_id),
      })),
    ),
  '/content/Api/getDownloadDetail': (asked) => wholeCategory(asked, asked.number('category_id')),
  '/content/Api/checkDownloadAuth': (asked) => {
    const student = asked.text('union_id');
    const account = asked.school.accounts.find(({ user }) => user.union_id === student);
    const { forMembers } = pageOf(asked.number('category_id'));
    // A category without `forMembers` is open to everyone. Otherwise the account's `vip` must
    // include that value, and an unknown student gets false.
    return { permission: !forMembers || !!account?.vip.includes(forMembers) };
  },
  /** Answers how often the document has been downloaded. */
  '/content/Api/addDownloadCount': (asked) => {
    const { downloads: counts } = asked.school.readers;
    const id = asked.number('id');
    // 1203 divided by 100 and rounded down gives category 12. The number must then be in that
    // category's list, so counts arise only for files that exist.
    if (!filesIn(Math.floor(id / 100)).some((file) => file.id === id)) throw new Refusal('没有这份资料');
    counts.set(id, (counts.get(id) ?? 0) + 1);
    return counts.get(id);
  },
};
