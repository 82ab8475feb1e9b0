import { dispatch, getState } from '../../core/store';
import type { Subject } from '../../services/records';

/** Makes a subject of the current major the current one. */
export const chooseSubject = ({ id, subject_name, free_course }: Subject) =>
  dispatch({
    type: 'app/updateState',
    payload: {
      currentMajor: {
        ...getState().app.currentMajor,
        subjectId: id,
        subjectName: subject_name,
        freeCourse: free_course ?? null,
      },
    },
  });
