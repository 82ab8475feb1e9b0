import { wxRequest } from '../core/requests';
import { post } from './build';

export const getPublicCourse = post(wxRequest, '/?service=course.getPublicCourse');
export const getcourseaccess = post<string>(wxRequest, '/?service=Course.getcourseaccess');
export const getcourseaccessplayback = post<string>(wxRequest, '/?service=Course.getcourseaccessplayback');
