import type { SharedWebPage } from '../../../components/share/share';
import { currencyDate } from '../../../core/dates';
import { appConfig, picture } from '../../../core/settings';
import type { CurrentMajor } from '../../../services/records';
import { today } from './daySet';

/** The page on which friends take today's set. */
export function invitation(
  { subjectId, subjectName, majorName }: CurrentMajor,
  target: 'wx' | 'pyq' | 'link',
): SharedWebPage {
  const date = today();
  // The invitation page reads the values as they stand.
  const asked = `sharingDate=${date}&sharingSubjectId=${subjectId}&sharingSubjectName=${subjectName}`;
  const major = target === 'pyq' ? '' : `&sharingMajorName=${majorName}`;
  return {
    title: `${subjectName}${currencyDate(date, 6)}每日一练`,
    description: '跟随课程进度，巩固学习成果！',
    thumbnail: picture('/rn/app/dailyPractice/share.png'),
    url: `${appConfig.dailyPracticeInvitationUrl}?${asked}${major}`,
  };
}
