import { dispatch, getState } from '../../../core/store';
import { startAnew } from '../../../models/testStore';
import { wechat } from '../../../platform/wechat';
import { companionsOf } from './companions';

const category = { category_name: '导图', cover_img: '', comments: [], file_list: [] };
const titles = (more: object) => companionsOf({ ...category, ...more }).map(({ title }) => title);

test('the study plan goes with all documents, behind the goods that there are', () => {
  const goods = { id: 1, name: '课' };
  expect(titles({})).toEqual(['配套学习方案']);
  expect(titles({ tk_goods_info: goods, goods_info: goods })).toEqual(['配套课程', '配套题库', '配套学习方案']);
});

test.each([
  [
    2,
    'gh_000000000000',
    'core/core-auto-login/core-auto-login.html?targetPageUrl=%2Fsingle-page%2Fpreparation-guide%2Fpreparation-guide%3FmajorId%3D2%26isSyncMajor%3Dtrue',
  ],
  [
    3,
    'gh_000000000001',
    'core/shared/components/core-web-view/core-web-view.html?webViewSrc=http%3A%2F%2Flocalhost%3A4100%2Fpages%2Fsingle-pages%2Fstudy-plan',
  ],
])('the study plan of major %s', async (majorId, userName, path) => {
  startAnew();
  dispatch({
    type: 'app/updateState',
    payload: { currentMajor: { ...getState().app.currentMajor, majorId } },
  });
  jest.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
  const launch = jest.spyOn(wechat, 'launchMiniProgram').mockResolvedValue({});
  await companionsOf(category)[0]?.open();
  expect(launch).toHaveBeenLastCalledWith({ userName, type: 0, path });
});
