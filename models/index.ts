import { appModel } from './app';
import { commentModel } from './comment';
import { courseListModal } from './courseList';
import { tikuModal } from './tiku';

/** In the order in which the store takes them. */
export const models = [appModel, courseListModal, tikuModal, commentModel] as const;

export { appModel, commentModel, courseListModal, tikuModal };
