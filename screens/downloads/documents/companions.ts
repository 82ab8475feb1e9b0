import { newRoutePushMiniProgram } from '../../../components/customerService';
import { appConfig } from '../../../core/settings';
import { getState } from '../../../core/store';
import { sameId } from '../../../models/ids';
import type { CategoryDetail } from '../../../services/documents';
import { openGoods } from './openGoods';

/** What a student can learn with besides the documents. */
export interface Companion {
  title: string;
  /** Its slogan. */
  desc: string;
  name: string;
  open: () => unknown;
}

/** The major with a guide of its own. */
const guidedMajor = 2;

/** Opens the study plan in WeChat. */
function openPlan() {
  const { miniProgram, webMiniProgram, studyPlanUrl } = appConfig;
  const guide = encodeURIComponent(
    `/single-page/preparation-guide/preparation-guide?majorId=${guidedMajor}&isSyncMajor=true`,
  );
  const [program, page] = sameId(getState().app.currentMajor.majorId, guidedMajor)
    ? [miniProgram, `core/core-auto-login/core-auto-login.html?targetPageUrl=${guide}`]
    : [
        webMiniProgram,
        `core/shared/components/core-web-view/core-web-view.html?webViewSrc=${encodeURIComponent(studyPlanUrl)}`,
      ];
  return newRoutePushMiniProgram([program, '0', page]);
}

const plan: Companion = {
  title: '配套学习方案',
  desc: '科学规划，避免迷茫',
  name: '个性化学习方案，开启考证之路',
  open: openPlan,
};

/** The course and the question bank, where there are any, and always the study plan. */
export const companionsOf = ({ goods_info: course, tk_goods_info: bank }: CategoryDetail): Companion[] => [
  ...(course
    ? [{ title: '配套课程', desc: '系统精讲，稳抓基础', name: course.name, open: () => openGoods(course.id) }]
    : []),
  ...(bank ? [{ title: '配套题库', desc: '推荐算法，精准刷题', name: bank.name, open: () => openGoods(bank.id) }] : []),
  plan,
];
