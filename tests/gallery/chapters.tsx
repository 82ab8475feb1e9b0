import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { CircleProgress } from '../../components/question/results/CircleProgress';
import { Record } from '../../components/question/results/Record';
import { TestStatsChart } from '../../components/question/results/TestStatsChart';
import { RootNavigator } from '../../components/shell/RootNavigator';
import { size } from '../../components/theme';
import { showToast } from '../../core/messages';
import { navigate, registerRoutes, reset } from '../../core/navigation';
import { connectRequests } from '../../core/requests';
import { dispatch, getState, registerModel } from '../../core/store';
import { models } from '../../models';
import { routes } from '../../screens/routes';
import { tabs } from '../../screens/tabs';
import { refreshToken } from '../../services/signIn';
import type { GalleryPages } from './Root';

/** The client itself, with a visitor signed in at the local school and the chapter list open. */
function Chapters() {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    for (const model of models) registerModel(model);
    registerRoutes(Object.keys(routes));
    connectRequests({
      tokens: {
        get: () => getState().app,
        set: (access_token) => dispatch({ type: 'app/updateState', payload: { access_token } }),
      },
      refresh: refreshToken,
      relogin: () => {},
    });
    void dispatch({ type: 'app/visitorLogin' }).then(() => {
      const { currentMajor } = getState().app;
      const subject = { majorId: 11, subjectId: 31, subjectName: '中级会计实务' };
      dispatch({ type: 'app/updateState', payload: { currentMajor: { ...currentMajor, ...subject } } });
      dispatch(reset('HomeNavigator'));
      dispatch(navigate('TikuChapterlist'));
      setReady(true);
    });
  }, []);
  return isReady && <RootNavigator routes={routes} tabs={tabs} />;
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
    <Record delModal={say} list="" seeTestrecord={say} />
  </ScrollView>
);

export const pages: GalleryPages = { Chapters, Results };
