import type { CourseListState } from './state';

export const initialState: CourseListState = {
  currentObj: { url: '', title: '' },
  chapterTestList: null,
  chapterTestUniqueId: null,
  selectForDownLoad: [],
  downedFile: [],
  newDownList: [],
  exampledetails: null,
  learningCenterData: null,
};
