import {
  adverRequest,
  answerRequest,
  commentRequest,
  contentRequest,
  courseRequest,
  goodsRequest,
  newOrderRequest,
  systemRequest,
  teachGoodsRequest,
  tikuRequest,
  wxRequest,
} from '../core/requests';
import type { Shape } from '../core/requests/shape';
import type { ToSign } from './agreements';
import { type Account, type Article, article } from './articles';
import { get, post } from './build';
import { type TestSummary, testSummary } from './questions';
import { type Address, address, type Count, type Id } from './records';

// The school's servers have these, and nothing in the client asks for them yet.

export const getAdvBysoft = post<string>(adverRequest, '/?service=App.Advertisement.GetAdvBysoft');
export const AddStatisticsDetail = post<string>(adverRequest, '/?service=App.StatisticsDetail.addStatisticsDetail');
export const GetMajorInfo = post<string>(contentRequest, '/Api/GetMajorInfoNew').gives<{
  account: Account[];
  info: Article[];
}>({ account: [{}], info: [article] });
export const getCourseSelect = get(
  courseRequest,
  '/app/v2/adjust/getSelect?id={id}&major_id={major_id}&subject_id={subject_id}',
);
export const courseAdjustIndex = get(
  courseRequest,
  '/app/adjust/index?id={id}&major_id={major_id}&subject_id={subject_id}',
);

export interface CourseStructure {
  courses: {
    course_id: Id;
    year_info: { major_year: Count; [field: string]: unknown }[];
    sub_course: unknown;
    [field: string]: unknown;
  }[];
  [field: string]: unknown;
}

export const courseStructure: Shape<CourseStructure> = { courses: [{ year_info: [{}] }] };

/** `id` is the user's. */
export const getAllShift = post<'major_id' | 'subject_id' | 'id'>(courseRequest, '/app/Course/getAllShift').gives<{
  subjectinfo?: CourseStructure;
}>({ subjectinfo: courseStructure });
export const getLessonsByCourses = post<'course_id'>(courseRequest, '/app/Course/getLessonsByCourse').gives<{
  lessons: { start_time: string; [field: string]: unknown }[];
}>({ lessons: [{}] });
export const GetFCourse = post<string>(courseRequest, '/app/Course/getFCourse');
export const GetFCourseWithChapter = post<string>(courseRequest, '/app/Course/getFCourseWithChapter');
export const GetLessonByCurShift = post<string>(courseRequest, '/app/Course/getLessonByCurShift');
export const GetCourseBySubject = post<string>(courseRequest, '/app/Course/getCourseBySubject');
export const getCourseLesson = post<string>(courseRequest, '/app/Course/getCourseLesson');
export const newSaveRecord = post<string>(courseRequest, '/app/NewPlaybackRecord/saveRecord');
export const courseAppraiseAdd = post<string>(courseRequest, '/app/courseAppraise/add');
export const GetTeachInfo = post<string>(courseRequest, '/app/Teacher/getTeacherInfo');
export const GetsendingBlessing = post<string>(courseRequest, '/app/Teacher/addTeacherBless');
export const getUserProtocols = get(answerRequest, '/app/getUserProtocols').gives<ToSign[]>([{}]);
export const getSignProtocols = get(answerRequest, '/app/getSignProtocols?major_id={majorId}').gives<ToSign[]>([{}]);
export const LearningPlanGetPaper = get(
  answerRequest,
  '/popup/learning_plan/getPaper?user_id={userId}&major_id={majorId}',
);
export const getPublicCourseIndex = get(
  answerRequest,
  '/course/app/publicCourse/getIndex?id={id}&major_id={majorId}',
).gives<Record<string, unknown>[]>([{}]);
export const getGoodsDetailNew = get(goodsRequest, '/app/goods/detailNew?id={id}&user_id={user_id}');
export const orderList = get(goodsRequest, '/orderList?userid={userid}');
export const groupOrderList = get(goodsRequest, '/groupOn?user_id={userid}');
export const totalOrderList = get(newOrderRequest, '/orders?userid={userid}');
export const goodsByIds = get(goodsRequest, '/manage/goodsByIds?goods_ids={goods_ids}');
export const getLogisticsInfo = post<string>(goodsRequest, '/app/order/getLogisticsInfo');
export const shareImage = get(
  goodsRequest,
  '/app/share/shareImage?user_id={user_id}&goods_id={goods_id}&sku_id={sku_id}',
);
export const getPublicCourse = post(wxRequest, '/?service=course.getPublicCourse');
export const getcourseaccess = post<string>(wxRequest, '/?service=Course.getcourseaccess');
export const getcourseaccessplayback = post<string>(wxRequest, '/?service=Course.getcourseaccessplayback');
export const GeteachGoods = get(
  teachGoodsRequest,
  '/app/goods/getlistbytid?teacher_id={teacher_id}&page={page}&platform={platform}',
);
export const GeteachBlessingCount = post<string>(teachGoodsRequest, '/app/goods/getcansendblesscourse');
export const GetSendLearn = post<string>(teachGoodsRequest, '/app/goods/addgoodsappraise');
export const getQuestions = post<string>(commentRequest, '/?s=JZApp.Question.GetQuestions');
export const getSelectTest = post<string>(commentRequest, '/?s=JZApp.Question.GetSelectTest');
export const getNosubmittedList = post<string>(commentRequest, '/?s=JZApp.Task.GetNosubmittedList');
export const EditTask = post<string>(commentRequest, '/?s=JZApp.Task.EditTask');
export const getCountError = post<string>(tikuRequest, '/app/ChapterTest/countErrorNew').gives<Record<string, unknown>>(
  {},
);
export const getViewChapterTestCollect = post<string>(tikuRequest, '/app/ChapterTest/viewChapterTestCollect');
export const ExamCount = post<'subject_id' | 'user_id' | 'examcount'>(tikuRequest, '/app/ExamTest/examCount').gives<{
  examlist: TestSummary[];
}>({ examlist: [testSummary] });
export const saveExitPosition = post<string>(tikuRequest, '/app/SpecialTest/saveExitPosition');
export const intelligentAtlasSaveTime = post<'user_id' | 'type' | 'subject_id' | 'time_value'>(
  tikuRequest,
  '/app/Intelligent/IntelligentAtlas/saveTime',
);
/** `ids` are joined by ",". */
export const getUserIconWithId = post<'ids' | 'default_url'>(systemRequest, '/app/NewUser/getAvatar');
export const getUserDefaultAddress = get(systemRequest, '/app/Address/defaultAddress?user_id={user_id}').gives<Address>(
  address,
);
export const clearRecord = get(systemRequest, '/app/newUserRun/clearRecord?user_id={userId}');
export const getMarketCourse = post<string>(systemRequest, '/app/NewUser/getMarketCourse');
