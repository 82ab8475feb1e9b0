import { findRight } from '../../../components/question/home/featureRights';
import { useSelector } from '../../../core/store';
import { currentSubject } from '../../../models/app/currentSubject';

/** The student's right to sprint tasks in the current subject. */
export const useSprintRight = () =>
  useSelector((state) => findRight(currentSubject(state.app)?.testlib_permission ?? [], 'sprintTask'));
