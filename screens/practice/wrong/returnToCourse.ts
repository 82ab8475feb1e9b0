import { navigate } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';

/** Goes back to the course page that opened the screen, if one did; it asks for that in `courseIndexPageName`. */
export function returnToCourse() {
  const opener = getState().app.courseIndexPageName;
  if (!opener) return false;
  // Its figures have changed with what was practised.
  if (opener === 'SVipIndex') void dispatch({ type: 'courseList/getCourseIndexGetIndexStat' });
  dispatch({ type: 'app/updateState', payload: { courseIndexPageName: null } });
  dispatch(navigate(opener));
  return true;
}
