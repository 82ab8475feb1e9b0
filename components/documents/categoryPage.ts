import type { Id } from '../../services/records';

/** A category's page in the school's mini program. */
export const categoryPage = (categoryId: Id, majorId: Id | null) =>
  `/home/home-data-details/home-data-details?categoryId=${categoryId}&majorId=${majorId}`;
