/*
 * Builds answering, scoring and review sheets from the question components, with extra pages for a
 * point's note and for pictures. `Sheet` keeps its questions in local state and hands the first to
 * the components together with `onChange`, which replaces the list and so redraws them. The
 * display settings come from the store instead, where `changeSetup` alters them. Loading the
 * module registers the models, and `signIn` then fills the store they serve.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { PictureViewer } from '../../components/PictureViewer';
import { TestAnaly } from '../../components/question/analysis/TestAnaly';
import { NotesComponent } from '../../components/question/notes/NotesComponent';
import { QuestionTestDesc } from '../../components/question/QuestionTestDesc';
import { QuestionTestOption } from '../../components/question/QuestionTestOption';
import { QuestionTestType } from '../../components/question/QuestionTestType';
import { changeQuestion, flattenSet, type Question, type QuestionItem } from '../../components/question/rules';
import { FeedBackModal } from '../../components/question/settings/FeedBackModal';
import { changeSetup } from '../../components/question/settings/practiceSetup';
import { TestSetup } from '../../components/question/settings/TestSetup';
import { SubjectiveScore } from '../../components/question/written/SubjectiveScore';
import { colors, night } from '../../components/theme';
import { connectRequests } from '../../core/requests';
import { picture } from '../../core/settings';
import { dispatch, getState, registerModel, useSelector } from '../../core/store';
import { models } from '../../models';
import { refreshToken } from '../../services/signIn';
import type { GalleryPages } from './Root';

/**
 * The base question that the pages vary by overriding single fields. Options 1 and 2 are plain
 * text while 3 and 4 are HTML, and the texts hold a table, formulas and pictures, so that both
 * kinds of content are drawn.
 */
const item: QuestionItem = {
  id: 1,
  qid: 3101001,
  unique_id: '1',
  alias_id: '1',
  test_type: '1',
  test_desc: `<p>甲公司为增值税一般纳税人，2026年发生如下业务：</p><table><tr><th>项目</th><th>数量（吨）</th><th>单价（元）</th></tr><tr><td>期初结存</td><td>200</td><td>1&nbsp;000</td></tr><tr><td>3月5日购入</td><td>300</td><td>1&nbsp;200</td></tr></table><p><img src="${picture('/rn/app/tiku/index/chapterTest.png')}"></p>`,
  test_title:
    '<p>已知存货成本按 <em>x</em><sub>1</sub><sup>2</sup> + 2<em>x</em><sub>2</sub> ≤ 1&nbsp;000 控制，运输途中发生<strong>合理损耗</strong>3%，入库前另发生挑选整理费用若干。不考虑其他因素，该批原材料的入账价值与单位成本的说法中，正确的是（&nbsp;&nbsp;）。</p>',
  test_op1: '总成本不变，单位成本提高',
  test_op2: '总成本减少，单位成本不变',
  test_op3:
    '<p><em>x</em><sub>1</sub> = 1&nbsp;200，且合理损耗从总成本中扣除，差额计入当期管理费用，并于期末结转至本年利润科目</p>',
  test_op4: `<p>以上说法都不正确 <img src="${picture('/rn/app/tiku/index/chapterTest.png')}"></p>`,
  test_answer: 'A',
  test_ans: '',
  test_result: '0',
  test_analysis:
    '<p>合理损耗属于取得存货的<strong>必要代价</strong>，计入存货成本。</p><p>所以总成本不变，单位成本提高。</p>',
  video_analysis_url: 'sample.mp4',
  knoeledge_name: '存货的初始计量,合理损耗,增值税一般纳税人购进货物的成本',
  note_content: null,
  error_tag: null,
  resolved_feed: '1,3',
  error_count: 4213,
};
/**
 * Turns the base question into a written one, whose answer is a worked text and not a letter. The
 * 291 in it is 300 less the 3% loss from the question, and 360 000 ÷ 291 ≈ 1 237.11.
 */
const written = {
  test_type: '7',
  alias_id: '7',
  test_answer: '<p>1. 入账价值 = 300 × 1 200 = 360 000（元）</p><p>2. 单位成本 = 360 000 ÷ 291 ≈ 1 237.11（元/吨）</p>',
};

// Runs on import, before a page can render, because `signIn` and the selectors below use the `app`
// and `tiku` state.
for (const model of models) registerModel(model);

/** Signs in at the local school, so that notes, tags and photos are really saved. */
function signIn() {
  connectRequests({
    tokens: {
      // A function and not a value, so each call sees the tokens the store holds at that moment,
      // including one written by `set`.
      get: () => getState().app,
      set: (access_token) => dispatch({ type: 'app/updateState', payload: { access_token } }),
    },
    refresh: refreshToken,
    // Does nothing, so a demand to sign in again leaves the sheet where it is.
    relogin: () => {},
  });
  // The current major is spread first, so only its `majorId` and `subjectId` are replaced. The
  // type ids 1, 2 and 7 match the `alias_id` values used by the sample questions, and the tags get
  // the string ids '1' to '5'.
  const { currentMajor } = getState().app;
  dispatch({
    type: 'app/updateState',
    payload: {
      currentMajor: { ...currentMajor, majorId: 11, subjectId: 31 },
      AllTestTypeData: [
        { id: 1, alias_name: '单选题' },
        { id: 2, alias_name: '多选题' },
        { id: 7, alias_name: '计算分析题' },
      ],
      AllTestErrorTag: ['粗心大意', '知识点遗忘', '概念混淆', '题目没看懂', '计算错误'].map((tag_name, id) => ({
        id: String(id + 1),
        tag_name,
      })),
    },
  });
  // Not awaited, so the sheet is drawn before the sign-in has finished.
  void dispatch({ type: 'app/visitorLogin' });
}

/**
 * 'answer' shows the analysis only after a wrong result, 'review' shows it from the start, and
 * 'score' adds the step in which a written answer is marked.
 */
type Kind = 'answer' | 'review' | 'score';

/** A question as an answering screen draws it; the settings open from the line above it. */
function Sheet({ fields = {}, kind = 'answer' }: { fields?: Partial<QuestionItem>; kind?: Kind }) {
  // Uses the state initialiser to run `signIn` during the first render, ahead of the selector
  // below and of the child components. An effect would come only after they had rendered once. The
  // state itself is not used.
  useState(signIn);
  // `flattenSet` turns the groups into one flat list. `fields` is spread after `item` so that its
  // values win. The second question has its own `qid`, and only the first is drawn.
  const [questions, setQuestions] = useState<readonly Question[]>(() =>
    flattenSet([
      {
        type_score: 10,
        testlib: [
          { ...item, ...fields },
          { ...item, qid: 3101002 },
        ],
      },
    ]),
  );
  const [isScoring, setScoring] = useState(false);
  const setup = useSelector((state) => state.tiku.testSetup);
  const [question] = questions;
  // Stands after the hooks, so their order is the same on each render, and narrows the type for
  // the code below.
  if (!question) return null;
  const view = {
    question,
    setup,
    // The updater form lets several changes made before a redraw build on each other. The key
    // limits a change to the question shown, and the parameter type is taken from
    // `changeQuestion`, so it follows that function.
    onChange: (change: Parameters<typeof changeQuestion>[2]) =>
      setQuestions((now) => changeQuestion(now, question.key, change)),
  };
  // '2' is the result of a wrong answer, which opens the analysis even outside a review.
  const isWrong = question.test_result === '2';
  return (
    <View style={[styles.page, { backgroundColor: (setup.nightPattern ? night : colors).page }]}>
      <Pressable onPress={() => changeSetup({ isSetup: true })} style={styles.bar}>
        <Text style={{ color: colors.brand }}>设置</Text>
      </Pressable>
      <ScrollView contentContainerStyle={styles.content}>
        <QuestionTestType question={question} setup={setup} showsErrorCount />
        <QuestionTestDesc question={question} setup={setup} />
        <QuestionTestOption
          {...view}
          isScoring={isScoring}
          onScore={kind === 'score' ? () => setScoring(true) : undefined}
          review={kind === 'review'}
        />
        {isScoring && <SubjectiveScore {...view} />}
        {(kind === 'review' || isWrong) && <TestAnaly {...view} set={{ testid: 50 }} setType="chapter" />}
      </ScrollView>
      <TestSetup isKnowledge question={question} setupType={1} />
      <FeedBackModal question={question} />
    </View>
  );
}

/**
 * The note lives in local state, so whatever `NotesComponent` passes to `onNote` comes back to it
 * as `note`.
 */
function PointNote() {
  useState(signIn);
  const [note, setNote] = useState<string | null>('合理损耗计入存货成本，非合理损耗计入当期损益。');
  const setup = useSelector((state) => state.tiku.testSetup);
  return <NotesComponent framed note={note} onNote={setNote} relationId={1} setup={setup} />;
}

export const pages: GalleryPages = {
  SingleChoice: () => <Sheet />,
  // BD is given where ABD is right, which shows a partly complete choice. `test_op5` adds an
  // option that the base question lacks.
  MultipleChoice: () => (
    <Sheet fields={{ test_type: '2', alias_id: 2, test_answer: 'ABD', test_ans: 'BD', test_op5: '第五个选项' }} />
  ),
  Written: () => <Sheet fields={written} />,
  WrittenScore: () => <Sheet fields={written} kind="score" />,
  WrittenReview: () => <Sheet fields={{ ...written, test_ans: '入账价值 360 000 元' }} kind="review" />,
  // B is given where A is right, so `test_result` is set to '2' to agree with it.
  ChoiceReview: () => (
    <Sheet fields={{ test_ans: 'B', test_result: '2', note_content: '损耗率 3% 以内都算合理。' }} kind="review" />
  ),
  PointNote: () => <PointNote />,
  Pictures: () => (
    <PictureViewer
      onClose={() => {}}
      pictures={['chapterTest', 'chapterExercise'].map((name) => picture(`/rn/app/tiku/index/${name}.png`))}
      start={1}
    />
  ),
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { height: 44, alignItems: 'flex-end', justifyContent: 'center', paddingHorizontal: 15 },
  content: { paddingVertical: 10, gap: 10, paddingBottom: 40 },
});
