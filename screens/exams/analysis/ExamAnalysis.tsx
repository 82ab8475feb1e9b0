import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLoaded } from '../../../components/loading/useLoaded';
import { MarkedTab } from '../../../components/MarkedTab';
import { AnsweringFrame } from '../../../components/question/frame/AnsweringFrame';
import type { AnsweringWay } from '../../../components/question/frame/answeringWay';
import { sendStar } from '../../../components/question/frame/sendStar';
import { useAnswering } from '../../../components/question/frame/useAnswering';
import { font, size } from '../../../components/theme';
import { useWaitingSign } from '../../../components/useWaitingSign';
import { showToast } from '../../../core/messages';
import { back, useParams } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { analysisKinds } from './kinds';
import { loadAnalysis } from './loadAnalysis';

type Mistakes = ReadonlySet<number>;

const way: AnsweringWay = {
  setupType: 0,
  nextDelay: 100,
  kindFrom: 'group',
  locked: 'all',
  analysis: 'question',
  notes: { setType: 'exam' },
  ends: ['已经是第一题了！', '已经是最后一题了！'],
};

/** A finished test to look through: the questions answered wrong, or all. */
export function ExamAnalysis() {
  const params = useParams<'ExamAnalysis'>();
  const { card, star, noneAtOpening, noneOnTap } = analysisKinds[params.istest];
  const answering = useAnswering(
    { ...way, card },
    { collect: (question, isOn, set) => star && sendStar(question, isOn, star(question, set, params)) },
  );
  const { state, data, reload } = useLoaded(() => loadAnalysis(params));
  /** Until he has pressed a tab, the student is shown his mistakes. */
  const [choice, choose] = useState<'all' | 'mistakes'>();
  const wantsAll = choice === 'all';
  const [mistakes, setMistakes] = useState<Mistakes>();
  useWaitingSign(choice === 'mistakes' && !!data && !mistakes);
  const showsAll = wantsAll || mistakes?.size === 0;

  /** As soon as it is known what to show. */
  function show(all: boolean, known: Mistakes | undefined, withoutMistakes?: string) {
    if (!data || !(all || known)) return;
    if (answering.list.held.get().set !== data.set) answering.start(data);
    answering.select(all || !known?.size ? undefined : ({ key }) => known.has(key));
    if (!all && !known?.size && withoutMistakes) showToast({ msg: withoutMistakes });
  }
  const begin = useEffectEvent(() => show(wantsAll, undefined));
  const hearMistakes = useEffectEvent((known: Mistakes) => {
    setMistakes(known);
    if (!wantsAll) show(false, known, noneAtOpening);
  });
  useEffect(() => {
    let isNewest = true;
    begin();
    void data?.mistakes.then((known) => isNewest && hearMistakes(known));
    return () => {
      isNewest = false;
    };
  }, [data]);

  const tab = (name: string, all: boolean) => (
    <MarkedTab
      chosenStyle={styles.chosen}
      isChosen={showsAll === all}
      markStyle={styles.mark}
      name={name}
      nameStyle={styles.name}
      onPress={() => {
        choose(all ? 'all' : 'mistakes');
        show(all, mistakes, noneOnTap);
      }}
    />
  );
  return (
    <AnsweringFrame
      answering={answering}
      header={
        <>
          {tab('错题解析', false)}
          {tab('全部解析', true)}
        </>
      }
      onLeave={() => dispatch(back())}
      onRetry={state === 'loading' || data ? undefined : reload}
      withoutStar={!star}
    />
  );
}

const styles = StyleSheet.create({
  name: { fontSize: font(16) },
  chosen: { fontWeight: 'bold' },
  mark: { width: size(40), height: size(4) },
});
