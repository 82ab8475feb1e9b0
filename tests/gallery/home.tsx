import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { Button } from '../../components/buttons';
import {
  BasicsFunctionView,
  FocusPromoteView,
  NewPersonalRecordsView,
  SyncExercisesView,
  TestSprintView,
} from '../../components/question/home/blocks';
import type { LockedFeature } from '../../components/question/home/membership';
import { QuestionBankTaskIconView } from '../../components/question/home/QuestionBankTaskIconView';
import { TikuSopModalView } from '../../components/question/home/TikuSopModalView';
import { UnlockDialog } from '../../components/question/home/UnlockDialog';
import { showToast } from '../../core/messages';
import { RouteContext } from '../../core/navigation';
import { dispatch, getState } from '../../core/store';
import { PracticeComCapabilityModel } from '../../screens/exams/atlas/cards/PracticeComCapabilityModel';
import { PracticeComWeakConsolidate } from '../../screens/exams/atlas/cards/PracticeComWeakConsolidate';
import { PracticeComWrongQuestionAnalysis } from '../../screens/exams/atlas/cards/PracticeComWrongQuestionAnalysis';
import { ScorePredictionHomeView } from '../../screens/exams/atlas/cards/ScorePredictionHomeView';
import {
  focusPromote,
  interviewTiles,
  personalRecords,
  syncExercises,
  testSprint,
} from '../../screens/practice/tab/tiles';
import { DailyPracticeModal } from '../../screens/tasks/daily/DailyPracticeModal';
import { RankingList } from '../../screens/tasks/ranking/RankingList';
import type { GalleryPages } from './Root';

const say = (msg: string) => showToast({ msg });

const rights = [1, 4, 5, 6, 7, 8, 9, 10, 16, 19, 20, 21].map((auth_code) => ({
  auth_code,
  auth_name: auth_code === 21 ? 'task' : '',
  auth_status: 1,
}));

const block = { rights, onTile: ({ title }: { title: string }) => say(title) };

const HomeBlocks = () => (
  <>
    <ScrollView>
      <SyncExercisesView
        {...block}
        goLearningAssistance={() => say('刷题技巧')}
        learningHelperData={[]}
        tiles={syncExercises}
      />
      <FocusPromoteView {...block} tiles={focusPromote} />
      <TestSprintView {...block} tiles={testSprint} />
      <NewPersonalRecordsView {...block} tiles={personalRecords} />
      <BasicsFunctionView onTile={block.onTile} tiles={interviewTiles} />
    </ScrollView>
    <QuestionBankTaskIconView questionBankTaskClick={() => say('任务')} rights={rights} taskVolume="2" />
  </>
);

const desc = '您已经三天没有练习了，坚持每日一练，通过率提高三成。';
const pops = ['go_every_day', 'go_intelligent_atlas', 'go_error_roll_back', 'go_create_task'];
const features: [majorId: number, feature: LockedFeature][] = [
  [2, 'OftenError'],
  [2, 'IntelligentAtlasView'],
  [3, 'OftenError'],
];

function HomeDialogs() {
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  const openFor = (majorId: number, name: string) => {
    dispatch({ type: 'app/updateState', payload: { currentMajor: { ...getState().app.currentMajor, majorId } } });
    setOpen(name);
  };
  return (
    <ScrollView>
      {pops.map((action) => (
        <Button key={action} onPress={() => setOpen(action)} text={action} />
      ))}
      {features.map(([majorId, feature]) => (
        <Button key={`${majorId}${feature}`} onPress={() => openFor(majorId, feature)} text={`${feature} ${majorId}`} />
      ))}
      <Button onPress={() => setOpen('暂无试题')} text="暂无试题" />
      <TikuSopModalView onClose={close} pop={{ action: open, desc }} rights={rights} />
      {features.slice(0, 2).map(([, feature]) => (
        <UnlockDialog feature={feature} key={feature} onClose={close} visible={open === feature} />
      ))}
      <DailyPracticeModal
        clickDailyPracticeModal={close}
        closeDailyPracticeModal={close}
        isShowModal={open === '暂无试题'}
      />
    </ScrollView>
  );
}

const students = Array.from({ length: 11 }, (_, index) => ({
  user_nicename: index % 3 ? `学员${index}` : '',
  user_phone: `1380000${1000 + index}`,
  max_continuity_count: 30 - index,
  clock_in_count: 90 - index,
}));

const Rankings = () => (
  <ScrollView contentContainerStyle={{ padding: 16 }}>
    <RankingList
      ranking={{
        my_rank: { rank: 28, max_continuity_count: 3 },
        rank: students,
        my_rank_table_2: {},
        rank_table_2: students,
      }}
    />
  </ScrollView>
);

const chapter = { master_count: 12, not_master_count: 3, not_does_count: 85 };
const chapters = [
  { ...chapter, chapter_id: 1, chapter_name: '第一章 总论' },
  { ...chapter, chapter_id: 2, chapter_name: '第二章 存货', not_master_count: 0 },
];

/** Signs in a student who has practised. */
async function signIn() {
  await dispatch({ type: 'app/login', payload: { user_name: '13800000005', user_pass: 'abc123' } });
  const { currentMajor } = getState().app;
  dispatch({ type: 'app/updateState', payload: { currentMajor: { ...currentMajor, majorId: 3, subjectId: 31 } } });
}

/** The reports of the intelligent atlas, open to the user or locked. */
function Atlas({ isStatus }: { isStatus: boolean }) {
  const [isIn, setIn] = useState(false);
  useEffect(() => void signIn().then(() => setIn(true)), []);
  if (!isIn) return null;
  return (
    <RouteContext value={{ key: 'atlas', routeName: 'IntelligentAtlasView', params: { isStatus } }}>
      <ScrollView>
        <PracticeComCapabilityModel />
        <PracticeComWrongQuestionAnalysis />
        <PracticeComWeakConsolidate chapterknowledge={chapters} />
        <ScorePredictionHomeView />
      </ScrollView>
    </RouteContext>
  );
}

export const pages: GalleryPages = {
  HomeBlocks,
  HomeDialogs,
  Rankings,
  Atlas: () => <Atlas isStatus />,
  AtlasLocked: () => <Atlas isStatus={false} />,
};
