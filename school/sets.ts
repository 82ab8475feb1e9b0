import { type Chapter, kinds, type Point, type Question, shortVideo } from './questions.ts';
import { entryOf, type Given, type Study } from './study.ts';

/** The id under which a chapter's practice is kept, and the way back. */
export const recordOf = (chapter: Chapter) => chapter.id + 50_000_000;
export const chapterOfRecord = (record: number) => record - 50_000_000;

/** Up to five options; the missing ones are empty. */
export const optionFields = ([op1 = '', op2 = '', op3 = '', op4 = '', op5 = '']: string[]) => ({
  test_op1: op1,
  test_op2: op2,
  test_op3: op3,
  test_op4: op4,
  test_op5: op5,
});

/** A question as the client gets it, with the user's answer, note, tags and star. */
export function questionItem(study: Study, question: Question, given?: Given, point?: Point) {
  const kind = kinds[question.kind];
  const entry = entryOf(question, point);
  return {
    id: entry,
    qid: question.id,
    unique_id: String(entry),
    alias_id: kind.alias,
    test_type: kind.type,
    test_desc: question.material,
    test_title: question.stem,
    ...optionFields(question.options),
    test_answer: question.answer,
    test_ans: given?.answer ?? '',
    test_result: given?.result ?? '',
    answer_image_url: given?.pictures ?? '',
    test_analysis: question.analysis,
    video_analysis_url: question.oftenWrong > 4000 ? shortVideo : '',
    test_collect: study.collected.has(question.id) ? '1' : '0',
    note_content: study.notes.find(({ type, about }) => type === 1 && about === question.id)?.text ?? null,
    error_tag: study.tags.get(question.id) ?? null,
    knoeledge_name: question.points.map(({ name }) => name).join(','),
    knowledge_id: question.points.map(({ id }) => id).join(','),
    error_count: question.oftenWrong,
    resolved_feed: question.oftenWrong > 4000 ? '1,3' : null,
    feedback: `${question.id}`,
    chapter_id: question.chapter.id,
  };
}

/** The same in a list for review, with how often the user got it wrong and right. */
export function reviewItem(study: Study, question: Question) {
  const tries = study.tries.get(question.id);
  return {
    ...questionItem(study, question, tries),
    error_count: tries?.wrong ?? 0,
    right_count: tries?.right ?? 0,
    source_type: 'chapter',
    source_id: recordOf(question.chapter),
    paper_id: '',
  };
}

export type Item = ReturnType<typeof questionItem>;

/** Items by question type, in the order of the types; in a whole paper with the points of each type. */
export function groupsOf<T extends Item>(items: T[], scored = false) {
  const points = (value?: number) => (scored ? (value ?? '') : '');
  return Object.values(kinds)
    .map((kind) => ({
      alias_id: kind.alias,
      testtype: kind.type,
      type_score: points(kind.score),
      deduct: points(kind.deduct),
      buckle: points(kind.deduct),
      multy_option: '',
      single_option: points(kind.letter),
      sw_single_option: '',
      testlib: items.filter((item) => item.alias_id === kind.alias),
    }))
    .filter(({ testlib }) => testlib.length > 0);
}

export const typesOf = (groups: { alias_id: string }[]) => groups.map(({ alias_id }) => ({ alias_id }));

/** The question at which a practice was left, as a pair of markers. */
function markers(study: Study, place: string, name: '' | 'read_' | 'knowledge_', items: Item[]) {
  const entry = study.places.get(place);
  const item = items.find(({ id }) => id === entry);
  return { [`${name}last_testtype`]: item?.alias_id ?? '', [`${name}last_test`]: item?.unique_id ?? '' };
}

/** A set to practise, by question type. */
export function practiceSet(study: Study, place: string, questions: Question[], testid: number) {
  study.current = undefined;
  const items = questions.map((question) => questionItem(study, question, study.answers.get(question.id)));
  const testset = groupsOf(items);
  return {
    testid,
    testcount: items.length,
    chapter_id: questions[0]?.chapter.id,
    testset,
    testtype: typesOf(testset),
    ...markers(study, place, '', items),
    ...markers(study, `read ${place}`, 'read_', items),
  };
}

interface PointView {
  /** Left out: all that the questions have. */
  points?: Point[];
  answers?: ReadonlyMap<number, Given>;
}

/** The same questions by knowledge point. */
export function knowledgeSet(
  study: Study,
  place: string,
  questions: Question[],
  testid: number,
  { points = [...new Set(questions.flatMap((question) => question.points))], answers = study.answers }: PointView = {},
) {
  study.current = undefined;
  const nodes = points.map((point) => {
    const items = questions
      .filter((question) => question.points.includes(point))
      .map((question) => questionItem(study, question, answers.get(question.id), point));
    const testset = groupsOf(items);
    return { items, node: { knowledge_id: point.id, knowledge_name: point.name, testset, testtype: typesOf(testset) } };
  });
  return {
    testid,
    testcount: questions.length,
    chapter_id: questions[0]?.chapter.id,
    testset: nodes.map(({ node }) => node),
    testtype: [],
    ...markers(
      study,
      `knowledge ${place}`,
      'knowledge_',
      nodes.flatMap(({ items }) => items),
    ),
  };
}
