import { findRight, isHeld } from '../../../components/question/home/featureRights';
import { rnSensorsAnalytics } from '../../../core/analytics';
import { routerNavigate, routerNavigateLogin } from '../../../core/pages';
import { picture } from '../../../core/settings';
import { getState } from '../../../core/store';
import { currentSubject } from '../../../models/app/currentSubject';
import { isSignedIn } from '../../../models/app/rights';
import type { PictureAdvert } from '../../../services/adverts';

function openAtlas() {
  const rights = currentSubject(getState().app)?.testlib_permission ?? [];
  const [isStatus, specialPracticeStatus] = [16, 7].map((feature) => isHeld(findRight(rights, feature)));
  routerNavigate('IntelligentAtlasView', { pageName: 'index', isStatus, specialPracticeStatus }, '智能图谱');
}

interface Feature {
  title: string;
  img: string;
  open: () => void;
}

/** The client's own features that stand where the school has no advert. */
export const features: readonly Feature[] = [
  {
    title: '每日一练',
    img: picture('/rn/app/xueIndex/dailyPractice.png'),
    open: () => routerNavigate('DailyPracticeIndex', null, '每日一练'),
  },
  { title: '智能图谱', img: picture('/rn/app/xueIndex/aiAtlas.png'), open: openAtlas },
];

export function openFeature({ title, open }: Feature) {
  const { app } = getState();
  if (!isSignedIn(app)) return void routerNavigateLogin();
  const { majorId, subjectId } = app.currentMajor;
  rnSensorsAnalytics('IndexCourseButtonClick', {
    button_name: title,
    major_id: majorId ?? '',
    subject_id: subjectId ?? '',
    original_page: '首页',
  });
  open();
}

/** The two tiles of the block: the school's adverts first. */
export const tilesOf = (adverts: readonly PictureAdvert[]) => [...adverts, ...features].slice(0, 2);
