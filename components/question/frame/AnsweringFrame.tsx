import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { back, useBackButton } from '../../../core/navigation';
import { useObservable } from '../../../core/observable';
import { dispatch, useSelector } from '../../../core/store';
import { outOfReach } from '../../../platform/outOfReach';
import { DefContents, Loading } from '../../defaultPages';
import { Chapterheader } from '../../headers';
import { FailedPage } from '../../loading/FailedPage';
import { BackButton, HeaderBar } from '../../shell/StackHeader';
import { colors, night } from '../../theme';
import { UniversalBar } from '../../UniversalBar';
import { TestCalculator } from '../calculator/TestCalculator';
import { AnsCard } from '../card/AnsCard';
import { PracticeFooter, TestFooter } from '../footer/QuestionTestFooter';
import { useQuestions } from '../questionList';
import { groupsOf, isCollected, type Question, type QuestionSet } from '../rules';
import { FeedBackModal } from '../settings/FeedBackModal';
import { changeSetup, closeWindows } from '../settings/practiceSetup';
import { TestSetup } from '../settings/TestSetup';
import type { Answering } from './createAnswering';
import { HandInDialogs } from './HandInDialogs';
import { QuestionPage } from './QuestionPage';
import { StepsByEar } from './StepsByEar';
import { SwipeArea } from './SwipeArea';
import type { TimedTest } from './useTimedTest';

interface AnsweringFrameProps {
  answering: Answering;
  title?: string;
  /** The header's back arrow and Android's back button; a timed test has its own. */
  onLeave?(): void;
  timed?: TimedTest;
  /** The questions could not be loaded: asks for them once more. */
  onRetry?(): void;
  /** Stands in the header in place of the title. */
  header?: ReactNode;
  /** The student may choose to see the questions by knowledge point. */
  offersKnowledge?: boolean;
  /** The questions stand by knowledge point: in one row, not by type. */
  isByKnowledge?: boolean;
  showsErrorCount?: boolean;
  /** The set's groups without a question have their heading in the answer card. */
  keepsEmptyGroups?: boolean;
  withoutStar?: boolean;
  above?(question: Question): ReactNode;
  underAnalysis?(question: Question): ReactNode;
  /** The screen's own dialogs and what floats over it. */
  children?: ReactNode;
}

/** Minutes; papers say it in their own record. */
const timeOf = (set: QuestionSet | undefined) => Number(set?.settime ?? set?.examinfo?.settime) || 0;

/** The screen on which a student works through questions, one at a time. */
export function AnsweringFrame(props: AnsweringFrameProps) {
  const { answering, title, timed, header, children } = props;
  // Not the questions: the header stays as it is while the student answers.
  const set = useObservable(answering.list.held, (held) => held.set);
  const errTag = useObservable(answering.list.held, ({ questions, index }) => questions[index]?.date_ago);
  const hasQuestions = useObservable(answering.list.held, ({ questions }) => questions.length > 0);
  const isLoading = !set && !props.onRetry;
  const setup = useSelector((state) => state.tiku.testSetup);
  const isNight = setup.nightPattern;
  const [day, dark] = answering.way.header ?? [colors.card, night.page];
  const background = isNight ? dark : day;
  const { bottom } = useSafeAreaInsets();
  function onLeave() {
    closeWindows();
    (props.onLeave ?? timed?.leave)?.();
  }
  useBackButton(onLeave);
  // A test without an end can be left at any time, and so can one that is still loading.
  const isPlain = timed && !timeOf(set);
  return (
    <UniversalBar bgColor={background}>
      {isPlain ? (
        <HeaderBar background={background}>
          <BackButton backColor={(isNight ? night : colors).text} onBack={() => dispatch(back())} />
        </HeaderBar>
      ) : (
        <Chapterheader
          background={background}
          errTag={errTag}
          goBack={onLeave}
          iconName={['zu863', answering.way.setupIcon ?? 'shezhi']}
          name={title}
          setSetup={hasQuestions || isLoading ? () => changeSetup({ isSetup: !setup.isSetup }) : undefined}
          setUp={setup}
        >
          {header}
        </Chapterheader>
      )}
      {/* The footer's colour goes on down to the phone's edge, below whatever covers the page. */}
      <View style={[styles.edge, { height: bottom, backgroundColor: (isNight ? night : colors).panel }]} />
      <View
        style={[
          styles.page,
          isNight && { backgroundColor: answering.way.nightPage ?? night.page },
          { marginBottom: bottom },
        ]}
      >
        <Content {...props} />
        {children}
      </View>
    </UniversalBar>
  );
}

function Content(props: AnsweringFrameProps) {
  const { answering, timed, isByKnowledge, offersKnowledge, showsErrorCount, keepsEmptyGroups, withoutStar } = props;
  const { set, questions, index } = useQuestions(answering.list);
  const setup = useSelector((state) => state.tiku.testSetup);
  const isOpenForAll = useObservable(answering.isOpenForAll);
  const [window, setWindow] = useState<'card' | 'calculator'>();
  const question = questions[index];
  if (!set) return props.onRetry ? <FailedPage onRetry={props.onRetry} /> : <Loading />;
  if (!question) return <DefContents msg="暂无试题" />;

  const { way } = answering;
  const isAnalysisOpen = way.analysis === 'screen' ? isOpenForAll : !!question.isParsing;
  const isNight = setup.nightPattern;
  const openers = {
    isNight,
    onCalculator: () => setWindow('calculator'),
    onCard: () => setWindow('card'),
  };
  const close = () => setWindow(undefined);
  return (
    <>
      {/* The settings lie over it. */}
      <View {...outOfReach(setup.isSetup)} style={styles.question}>
        <StepsByEar
          isAnalysisOpen={!!way.analysis && isAnalysisOpen}
          onStep={answering.swipe}
          place={isByKnowledge || way.card?.isFlat ? index + 1 : question.place + 1}
          question={question}
        />
        <SwipeArea key={question.key} onSwipe={answering.swipe}>
          {props.above?.(question)}
          <QuestionPage
            answering={answering}
            isAnalysisOpen={isAnalysisOpen}
            position={isByKnowledge ? null : undefined}
            question={question}
            set={set}
            setup={setup}
            showsErrorCount={showsErrorCount}
            underAnalysis={props.underAnalysis?.(question)}
          />
        </SwipeArea>
        {timed ? (
          <TestFooter
            {...openers}
            isPaused={timed.isPaused}
            minutes={timed.endlessQuestion ? 0 : timeOf(set)}
            onHandIn={timed.ask}
          />
        ) : (
          <PracticeFooter
            {...openers}
            isAnalysisOpen={isAnalysisOpen}
            isCardOpen={window === 'card'}
            isCollected={isCollected(question)}
            onAnalysis={answering.toggleAnalysis}
            onCollect={withoutStar ? undefined : answering.toggleCollected}
          />
        )}
      </View>
      <TestSetup isKnowledge={offersKnowledge} question={question} setupType={way.setupType} />
      <FeedBackModal question={question} />
      <TestCalculator onClose={close} visible={window === 'calculator'} />
      <AnsCard
        isFlat={isByKnowledge}
        {...way.card}
        currentKey={question.key}
        groups={keepsEmptyGroups ? groupsOf(set.testset) : undefined}
        onClose={close}
        onJump={(key) => {
          close();
          answering.jump(key);
        }}
        questions={questions}
        setup={setup}
        visible={window === 'card'}
      />
      {timed && <HandInDialogs {...timed} />}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  question: { flex: 1 },
  edge: { position: 'absolute', bottom: 0, width: '100%' },
});
