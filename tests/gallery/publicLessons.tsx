/*
 * Draws the public lesson list with made-up lessons timed relative to the moment the page opens,
 * so they never go out of date. The visitor starts signed out, and the list's landing page
 * callback switches `isLogin` on.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { currencyDate } from '../../core/dates';
import { showToast } from '../../core/messages';
import { PublicCourseIndexList } from '../../screens/unplaced/PublicCourseIndexList';
import type { GalleryPages } from './Root';

const say = (msg: string) => () => showToast({ msg });
const hour = 3600_000;

/** One in each state. */
function lessons() {
  // `start` counts hours from now and a lesson lasts 1.5 hours. So −3 ended 1.5 hours ago, −0.5
  // runs for another hour, and 3 and 27 are still to come.
  const now = Date.now();
  return [
    { name: '经济法高频考点', start: -3 },
    { name: '固定资产折旧真题串讲，一小时全部过一遍', start: -0.5, subscribe_count: 1340 },
    { name: '长期股权投资', start: 3, subscribe_status: 1, subscribe_count: 863 },
    { name: '合并报表入门', start: 27, subscribe_status: 2, subscribe_count: '0' },
  ].map(({ name, start, ...lesson }, place) => ({
    lesson_id: place + 1,
    course_name: name,
    teacher_name: '周明远',
    ishuantuo: '100',
    start_time: currencyDate(now + start * hour),
    end_time: currencyDate(now + (start + 1.5) * hour),
    ...lesson,
  }));
}

function PublicBlock() {
  // Passing the function itself makes React call it once, so the times stay put when `isLogin`
  // changes.
  const [publicInfoData] = useState(lessons);
  const [isLogin, setLogin] = useState(false);
  return (
    <View style={{ padding: 16 }}>
      <PublicCourseIndexList
        getPublicCourseInfo={say('重新加载')}
        goLandingPage={() => setLogin(true)}
        isLogin={isLogin}
        publicInfoData={publicInfoData}
      />
    </View>
  );
}

export const pages: GalleryPages = { 免费公开课: PublicBlock };
