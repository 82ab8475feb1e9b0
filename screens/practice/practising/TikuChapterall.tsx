import { useEffect, useEffectEvent, useRef } from 'react';
import { AnsweringFrame } from '../../../components/question/frame/AnsweringFrame';
import { useAnswering } from '../../../components/question/frame/useAnswering';
import { placeOfUniqueId } from '../../../components/question/rules';
import { within } from '../../../core/delay';
import { showToast } from '../../../core/messages';
import { useFront, useFrontCheck, useParams } from '../../../core/navigation';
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

  const isInFront = useFrontCheck();
  const say = (msg: string) => {
    if (isInFront()) showToast({ msg });
  };
  const hasMode = useRef(typeid !== '7');

  const load = useEffectEvent(async (isWanted: () => boolean) => {
    answering.saveWritten();
    if (!hasMode.current) {
      hasMode.current = true;
      // The often-wrong questions open in the view that the school remembers, which may not be this one.
      await within(3000, dispatch({ type: 'tiku/getOftenErrorCurrentModeData' })).catch(console.log);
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

  // Back from the analysis videos of a special practice, the student sees the question whose video was last.
  const isFront = useFront();
  const watched = useSelector((state) => state.courseList.chapterTestUniqueId);
  const showWatched = useEffectEvent(() => {
    const { questions } = answering.list.held.get();
    const question = questions[placeOfUniqueId(questions, watched as string | null)];
    if (typeid === 'specialPracticeList' && watched && question) answering.jump(question.key);
  });
  useEffect(() => {
    if (isFront) showWatched();
  }, [isFront]);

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
