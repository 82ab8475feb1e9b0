import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { CircleProgress } from '../../components/question/results/CircleProgress';
import { Record } from '../../components/question/results/Record';
import { TestStatsChart } from '../../components/question/results/TestStatsChart';
import { RootNavigator } from '../../components/shell/RootNavigator';
import { size } from '../../components/theme';
import { showToast } from '../../core/messages';
import { navigate, reset } from '../../core/navigation';
import { dispatch, getState } from '../../core/store';
import { routes } from '../../screens/routes';
import { tabs } from '../../screens/tabs';
import type { GalleryPages } from './Root';

/** Signs a visitor in at the local school and opens the chapters of a subject. */
async function openChapters() {
  await dispatch({ type: 'app/visitorLogin' });
  const subject = { majorId: 11, majorName: '中级会计师', subjectId: 31, subjectName: '中级会计实务' };
  const currentMajor = { ...getState().app.currentMajor, ...subject };
  dispatch({ type: 'app/updateState', payload: { currentMajor } });
  dispatch(reset('HomeNavigator'));
  dispatch(navigate('TikuChapterlist'));
}

/** The client itself, with the chapter list open. */
function Chapters() {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => void openChapters().then(() => setOpen(true)), []);
  return isOpen && <RootNavigator routes={routes} tabs={tabs} />;
}

const record = { id: 1, starttime: '2027-01-01 08:30:00' };
const say = (what: unknown) => showToast({ msg: JSON.stringify(what) });

const Results = () => (
  <ScrollView>
    <CircleProgress fill={80} istest="zj" size={size(177)} width={size(12)} />
    <CircleProgress fill={120} istest="mn" size={size(177)} totalScore={150} width={size(12)} />
    <TestStatsChart data={[66.67, 0, '70', 85.5, 100, 90, 30, 45, 60, 75]} testType="zj" />
    <TestStatsChart data={[]} />
    <Record delModal={say} list={[{ ...record, chaptertest_ans: 66.67 }]} seeTestrecord={say} testType="zj" />
    <Record delModal={say} list={[{ ...record, exam_value: -85.5 }]} seeTestrecord={say} />
    <Record delModal={say} list={[]} seeTestrecord={say} />
  </ScrollView>
);

export const pages: GalleryPages = { Chapters, Results };
