import { useEffect, useEffectEvent, useRef } from 'react';
import { AnsweringFrame } from '../../../components/question/frame/AnsweringFrame';
import { useAnswering } from '../../../components/question/frame/useAnswering';
import { useWatchedQuestion } from '../../../components/question/frame/useWatchedQuestion';
import { within } from '../../../core/delay';
import { showToast } from '../../../core/messages';
import { useFrontCheck, useParams } from '../../../core/navigation';
import { dispatch, useSelector } from '../../../core/store';
import { AdvertBar } from './AdvertBar';
import { KnowledgeGuide } from './KnowledgeGuide';
import { KnowledgePoints } from './KnowledgePoints';
import { loadPractice } from './loadPractice';
import { isByKnowledge, offersKnowledge, titleOf } from './modes';
import { leavePractice, practiceActions, practiceWay } from './practiceWork';

/** Practice without a clock, in all its modes. */
export function TikuChapterall() {
  const params = useParams<'TikuChapterall'>();
  const { typeid } = params;
  const { isKnowledgeSwitch, nightPattern } = useSelector((state) => state.tiku.testSetup);
  const byKnowledge = isByKnowledge(params, isKnowledgeSwitch);
  const answering = useAnswering(practiceWay(params), practiceActions(params));
  useWatchedQuestion(answering, typeid === 'specialPracticeList');

  const isInFront = useFrontCheck();
  const say = (msg: string) => {
    if (isInFront()) showToast({ msg });
  };
  const hasMode = useRef(typeid !== '7');

  const load = useEffectEvent(async (isWanted: () => boolean) => {
    answering.saveWritten();
    if (!hasMode.current) {
      hasMode.current = true;
      // The often-wrong questions open in the view that the school remembers, if it says so in time.
      let isLate = false;
      const payload = { isWanted: () => !isLate };
      await within(3000, dispatch({ type: 'tiku/getOftenErrorCurrentModeData', payload })).catch(console.log);
      isLate = true;
      if (!isWanted()) return;
    }
    const loaded = await loadPractice(params, byKnowledge, say);
    if (loaded && isWanted()) answering.start(loaded);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the other view has questions of its own
  useEffect(() => {
    let isNewest = true;
    load(() => isNewest).catch(console.log);
    return () => {
      isNewest = false;
    };
  }, [byKnowledge]);

  const isChapter = typeid === '2' || typeid === '3';
  return (
    <AnsweringFrame
      above={(question) => byKnowledge && <KnowledgePoints isNight={nightPattern} question={question} />}
      answering={answering}
      isByKnowledge={byKnowledge}
      offersKnowledge={offersKnowledge(params)}
      onLeave={() => leavePractice(params, answering)}
      showsErrorCount={typeid === '7'}
      title={titleOf(params)}
    >
      {isChapter && (
        <>
          <AdvertBar isSection={typeid === '2'} />
          <KnowledgeGuide />
        </>
      )}
    </AnsweringFrame>
  );
}
