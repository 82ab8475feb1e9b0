/*
 * Walks through downloads on a stage that allows them. The first walk has two parts: a lesson and
 * its handout are fetched, then the files are found from the start page and deleted. The second
 * lets a video break off and takes it up again. Both start at the Livelist page with the same
 * `stage`.
 */
import { walk } from '../phones/walk.mjs';

const stage = {
  courseIndexId: 5400,
  courseIndexName: '中级会计实务精品班',
  lastCourseId: 5400,
  softName: '会计中级VIP全程班',
  softId: 301,
  shiftid: 5410,
  courseid: 5410,
  headName: '精品班',
  stageid: 5411,
  stageName: '全书精讲',
  oldShiftId: 95410,
  isLive: 0,
  canDownload: 1,
  xkID: '',
  istype: 1,
  isCourseType: '常规课程',
};

walk(
  'a lesson and its handout come to the phone, are listed at the next start, and go again',
  { as: ['13800000003', 3, 'Livelist', stage] },
  async ({ tap, see }) => {
    await see('第一章 存货');
    await tap('下载');
    await tap('第1讲 存货概述');
    await tap('讲义');
    await tap('第1讲 存货概述');
    await tap('确认下载');
    await see('当前没有正在下载的文件！');
  },
  async ({ tap, see }) => {
    // The second function begins at the start page, so the files must have outlasted the first
    // one.
    await tap('我的');
    await tap('我的下载');
    await tap('全书精讲');
    await tap('编辑');
    await tap('全选');
    await tap('删除');
    await tap('确定');
    await see('当前没有已下载的文件！');
  },
);

walk(
  'a lesson that broke off on its way comes whole with the next tap',
  { as: ['13800000003', 3, 'Livelist', stage] },
  async ({ tell, tap, see }) => {
    // With two breaks the first download and the first retry fail, and the second retry comes
    // through.
    await tell({ path: '/videos/lesson.mp4', breaksAt: 0.5, times: 2 });
    await see('第一章 存货');
    await tap('下载');
    await tap('第1讲 存货概述');
    await tap('确认下载');
    await see('下载失败，请点击重新下载！');
    await tap('重新下载');
    await see('下载失败，请点击重新下载！');
    await tap('重新下载');
    await see('当前没有正在下载的文件！');
    await tap('我的下载');
    await tap('全书精讲');
    await see(/0\.32/);
  },
);
