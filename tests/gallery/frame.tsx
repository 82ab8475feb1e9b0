import { useState } from 'react';
import { Text, View } from 'react-native';
import { Calculator } from '../../components/question/calculator/Calculator';
import { TestCalculator } from '../../components/question/calculator/TestCalculator';
import { AnsCard } from '../../components/question/card/AnsCard';
import { flattenSet, type QuestionItem } from '../../components/question/rules';
import { RootNavigator } from '../../components/shell/RootNavigator';
import type { RouteTable } from '../../components/shell/routeRecord';
import { navigate } from '../../core/navigation';
import type { ParamsArgument, RouteName } from '../../core/navigation/types';
import { dispatch, getState } from '../../core/store';
import { ErrorExercises } from '../../screens/practice/exercises/ErrorExercises';
import { OftenError } from '../../screens/practice/practising/OftenError';
import { TikuChapterall } from '../../screens/practice/practising/TikuChapterall';
import { TikuChapertest } from '../../screens/practice/timedTest/TikuChapertest';
import { tabs } from '../../screens/tabs';
import { GetAllTestType } from '../../services/majors';
import type { GalleryPages } from './Root';

const params = new URLSearchParams(location.search);

/** Signs in as a visitor of the major and subject in the address, then opens a screen as the client would. */
async function open<N extends RouteName>(name: N, ...rest: ParamsArgument<N>) {
  await dispatch({ type: 'app/visitorLogin' });
  const currentMajor = {
    ...getState().app.currentMajor,
    majorId: params.get('major') ?? 2,
    subjectId: params.get('subject') ?? 21,
    collectId: 1,
  };
  const types = (await GetAllTestType())?.data;
  dispatch({
    type: 'app/updateState',
    payload: { currentMajor, AllTestTypeData: types?.alias ?? [], AllTestErrorTag: types?.error_tag ?? [] },
  });
  dispatch(navigate(name, ...rest));
}

const routes: RouteTable = {
  ErrorExercises: { load: async () => ErrorExercises, header: 'own' },
  OftenError: { load: async () => OftenError, header: 'own' },
  TikuChapertest: { load: async () => TikuChapertest, header: 'own' },
  TikuChapterall: { load: async () => TikuChapterall, header: 'own' },
};

function Client({ start }: { start: () => unknown }) {
  useState(start);
  return <RootNavigator routes={routes} tabs={tabs} />;
}

const chapterid = params.get('chapter') ?? '9999';
const practise = (typeid: '3' | '5') => () =>
  open('TikuChapterall', { typeid, examName: '章节', chapterName: '', chapterid });

const sample = Array.from({ length: 1000 }, (_, index): QuestionItem => {
  const test_ans = index % 3 ? 'A' : '';
  return { id: index, qid: index, alias_id: '1', test_type: '1', test_ans, test_result: index % 5 ? '1' : '2' };
});
const groups = ['1', '2', '3', '7', '3'].map((testtype, place) => ({
  alias_id: testtype,
  testtype,
  type_score: place,
  testlib: sample.slice(place * 200, (place + 1) * 200),
}));

function Card({ nightPattern = false }) {
  const [visible, setVisible] = useState(true);
  const toggle = () => setVisible(!visible);
  return (
    <View style={{ flex: 1 }}>
      <Text onPress={toggle}>open</Text>
      <AnsCard
        currentKey={7}
        hasRules
        hasToggle
        onClose={toggle}
        onJump={toggle}
        questions={flattenSet(groups)}
        setup={{ nightPattern }}
        visible={visible}
      />
    </View>
  );
}

export const pages: GalleryPages = {
  AnswerCard: () => <Card />,
  AnswerCardAtNight: () => <Card nightPattern />,
  Calculator: () => <TestCalculator onClose={() => {}} visible />,
  ScientificCalculator: () => <Calculator scientific showLiveResult />,
  Practice: () => <Client start={practise('3')} />,
  Reciting: () => <Client start={practise('5')} />,
  OftenWrong: () => <Client start={() => open('OftenError', { isStatus: true })} />,
  ChapterTest: () => (
    <Client start={() => open('TikuChapertest', { chapterid, testType: 'cs', examType: '章节测试', typeName: 'zj' })} />
  ),
};
