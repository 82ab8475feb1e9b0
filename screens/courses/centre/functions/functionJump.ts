import { askToActivate } from '../../../../components/prompts';
import { type FeatureRights, findRight, isHeld } from '../../../../components/question/home/featureRights';
import { waitsForRights } from '../../../../components/question/home/waitsForRights';
import { rnSensorsAnalytics } from '../../../../core/analytics';
import { navigate, push } from '../../../../core/navigation';
import { routerNavigate, routerNavigateLogin } from '../../../../core/pages';
import { dispatch, getState } from '../../../../core/store';
import { currentSubject } from '../../../../models/app/currentSubject';
import { isSignedIn } from '../../../../models/app/rights';
import type { CourseFunction } from '../CourseLearningCenter';
import { servicePage } from './jumps';

interface Way {
  /** Opens only with this right of the question bank. */
  right?: number | string;
  open: () => void;
}

const ways: Record<CourseFunction['id'], Way> = {
  0: { open: () => dispatch(navigate('PublicDetails', { sourcePage: 'liveIndex' })) },
  1: { right: 'task', open: () => routerNavigate('TaskListView', null, '任务') },
  2: { open: () => dispatch(push('AnswerList', { localIndexData: null })) },
  3: { open: () => dispatch(navigate('StudyReportView')) },
  4: { right: 9, open: () => routerNavigate('ErrorQuestionType', {}, '错题巩固') },
};

/** Opens one of the learning centre's five functions, if the user may use it. */
export function functionJump({ id, name }: CourseFunction) {
  const { app } = getState();
  rnSensorsAnalytics('IndexCourseButtonClick', {
    button_name: name,
    major_id: app.currentMajor.majorId ?? undefined,
    original_page: '课程首页',
    subject_id: app.currentMajor.subjectId ?? undefined,
  });
  if (!isSignedIn(app)) return void routerNavigateLogin();
  const { right, open } = ways[id];
  if (right === undefined) return open();
  const decide = (rights: FeatureRights) => (isHeld(findRight(rights, right)) ? open() : askToActivate(servicePage));
  if (!waitsForRights(decide)) decide(currentSubject(app)?.testlib_permission ?? []);
}
