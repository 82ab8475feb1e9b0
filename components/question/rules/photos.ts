import { sameId } from '../../../models/ids';
import type { Id } from '../../../services/records';
import type { QuestionChange, QuestionItem } from './types';
import { parts } from './values';

const mostPhotos = 3;

/** Whether the students of a major may answer with photos. */
export const takesPhotos = (majorId: Id | null | undefined) => [11, 12, 13].some((major) => sameId(major, majorId));

export const photosOf = (question: QuestionItem) => parts(question.answer_image_url);

export const freePhotoPlaces = (question: QuestionItem) => Math.max(0, mostPhotos - photosOf(question).length);

export const addPhotos = (question: QuestionItem, addresses: readonly string[]): QuestionChange => ({
  answer_image_url: [...photosOf(question), ...addresses].slice(0, mostPhotos).join(','),
});

export const removePhoto = (question: QuestionItem, address: string): QuestionChange => ({
  answer_image_url: photosOf(question)
    .filter((photo) => photo !== address)
    .join(','),
});
