import type { Question } from '../rules';
import type { AnsweringWay } from './answeringWay';
import { sendStar } from './sendStar';

// Practice over questions that were gathered from elsewhere: each says where it was met.

export const gatheredWay: AnsweringWay = {
  setupType: 3,
  nextDelay: 100,
  kindFrom: 'question',
  analysis: 'question',
  looksForAnalysis: true,
  notes: { setType: 'chapter', setOf: ({ source_id }, set) => ({ ...set, testid: source_id }) },
  card: { hasToggle: true },
};

export const sendGatheredStar = (question: Question, isCollected: boolean) =>
  sendStar(question, isCollected, {
    source_type: question.source_type,
    source_id: question.source_id,
    chapter_id: question.chapter_id,
    paper_id: question.paper_id ?? '',
  });
