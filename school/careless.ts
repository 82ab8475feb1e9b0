/** The records that may be missing. Anything else that is null is a text or a number. */
const records = new Set(
  `account activity adv average category clock_in_data coupon course course_share cs cur_coupon current_notice_message
  default_address defaultAddress detail detail_data examinfo example free_course fixedimg goods_info groupon invoice
  last_lesson lesson major min_sku my_rank my_rank_table_2 notice paper_goods_info paper_info personal pop prediction
  question_info ready_start_lesson rebuild_apply series_info suspend_apply teacher teacher_info test_data tk_goods_info
  user video_info view_record`.split(/\s+/),
);

/**
 * Missing and null say different things in these. Null: no note, tag or error report yet; an agreement still to be signed;
 * an order of which nothing has been sent, or that is one of a group; scores in place of a count. Without the field there is none of that.
 */
const toldByNull = [
  'note_content',
  'error_tag',
  'resolved_feed',
  'sign_status',
  'waybillNo',
  'groupon_state',
  'learned_knowledge_count',
];

function part(value: unknown): unknown {
  if (Array.isArray(value)) return value.length > 0 ? [null, ...value.map(part)] : '';
  return value && typeof value === 'object' && !Buffer.isBuffer(value) ? fields(value) : value;
}

const fields = (record: object) =>
  Object.fromEntries(
    Object.entries(record).flatMap(([name, value]): [string, unknown][] => {
      if (value === null || value === undefined) {
        if (records.has(name)) return [[name, []]];
        return toldByNull.includes(name) && value === null ? [[name, null]] : [];
      }
      return [[name, part(value)]];
    }),
  );

/**
 * An envelope as the school's servers may send it: an empty text in place of an empty list, an empty list in place of no
 * record, an empty entry in each list, and without what is null.
 */
export const sentCarelessly = (envelope: object) =>
  fields({ ...envelope, ...('data' in envelope && { data: envelope.data ?? [] }) });
