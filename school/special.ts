import { type Asked, Refusal } from './asked.ts';
import type { Point, Question } from './questions.ts';

/** Special practice has a chapter of its own in each subject, whose id tells the subject. */
const firstChapter = 990_000_000;
export const specialChapter = (subject: number) => firstChapter + subject;
export const isSpecial = (chapter: number) => chapter > firstChapter;
export const subjectOfSpecial = (chapter: number) => chapter - firstChapter;

interface SpecialSection {
  id: number;
  name: string;
  about: string;
  /** How it is practised: 0 as a whole, 1 point by point, each with its explanation, 2 the same without. */
  byPoint: 0 | 1 | 2;
  holds: (question: Question) => boolean;
}

export const specialSections: SpecialSection[] = [
  {
    id: 1,
    name: '多选突破',
    about: '多选题和不定项选择题集中练',
    byPoint: 0,
    holds: ({ kind }) => kind === '多选' || kind === '不定项',
  },
  {
    id: 2,
    name: '案例与计算',
    about: '综合大题逐问拆解',
    byPoint: 0,
    holds: ({ kind }) => kind === '案例' || kind === '计算' || kind === '材料',
  },
  {
    id: 3,
    name: '易错易混',
    about: '先分清概念，再做题巩固',
    byPoint: 1,
    holds: ({ oftenWrong }) => oftenWrong > 3000,
  },
  {
    id: 4,
    name: '高频考点',
    about: '年年都考的知识点，逐个过关',
    byPoint: 2,
    holds: ({ points }) => points.some(({ examRate }) => examRate === 5),
  },
];

export function specialSectionAsked(asked: Asked) {
  const section = specialSections.find(({ id }) => id === asked.number('section_id'));
  if (!section) throw new Refusal('没有这个专项');
  return section;
}

/** Each subject has the same sections, with questions of its own. */
export const placeOfSection = ({ id }: SpecialSection, subject: number) => `special ${subject} ${id}`;
export const placeOfPoint = ({ id }: Point) => `point ${id}`;

/** The special practices that a question belongs to. */
export const specialPlaces = (question: Question) => [
  ...specialSections
    .filter(({ holds }) => holds(question))
    .map((section) => placeOfSection(section, question.chapter.subject)),
  ...question.points.map(placeOfPoint),
];
