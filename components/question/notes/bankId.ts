import type { QuestionItem } from '../rules';

/** The id under which notes and tags of a question are kept. Some sets leave out the first. */
export const bankId = ({ qid, id }: QuestionItem) => qid ?? id;
