import { useRef } from 'react';
import { AnsweringFrame } from '../../../components/question/frame/AnsweringFrame';
import { useAnswering } from '../../../components/question/frame/useAnswering';
import { found, useBeginning } from '../../../components/question/frame/useBeginning';
import { useWatchedQuestion } from '../../../components/question/frame/useWatchedQuestion';
import { within } from '../../../core/delay';
import { showToast } from '../../../core/messages';
import { useFrontCheck, useParams } from '../../../core/navigation';
import { dispatch, getState, useSelector } from '../../../core/store';
import { AdvertBar } from './AdvertBar';
import { KnowledgeGuide } from './KnowledgeGuide';
import { KnowledgePoints } from './KnowledgePoints';
import { loadPractice } from './loadPractice';
import { isByKnowledge, offersKnowledge, practiceModes, titleOf } from './modes';
import { leavePractice, practiceActions, practiceWay } from './practiceWork';

/** Practice without a clock, in all its modes. */
export function TikuChapterall() {
  const params = useParams<'TikuChapterall'>();
  const { opensAsLeft, showsErrorCount, followsVideos, announcements } = practiceModes[params.typeid];
  const { isKnowledgeSwitch, nightPattern } = useSelector((state) => state.tiku.testSetup);
  const byKnowledge = isByKnowledge(params, isKnowledgeSwitch);
  const answering = useAnswering(practiceWay(params), practiceActions(params));
  useWatchedQuestion(answering, !!followsVideos);

  const isInFront = useFrontCheck();
  const say = (msg: string) => {
    if (isInFront()) showToast({ msg });
  };
  const hasMode = useRef(!opensAsLeft);

  async function load() {
    answering.saveWritten();
    if (!hasMode.current) {
      hasMode.current = true;
      // They open in the view that the school remembers, if it says so in time.
      let isLate = false;
      const payload = { isWanted: () => !isLate };
      await within(3000, dispatch({ type: 'tiku/getOftenErrorCurrentModeData', payload })).catch(console.log);
      isLate = true;
      if (isByKnowledge(params, getState().tiku.testSetup.isKnowledgeSwitch) !== byKnowledge) return;
    }
    return loadPractice(params, byKnowledge, say);
  }
  const retry = useBeginning(answering, async () => found(await load()), [byKnowledge]);
  return (
    <AnsweringFrame
      above={(question) => byKnowledge && <KnowledgePoints isNight={nightPattern} question={question} />}
      answering={answering}
      isByKnowledge={byKnowledge}
      offersKnowledge={offersKnowledge(params)}
      onLeave={() => leavePractice(params, answering)}
      onRetry={retry}
      showsErrorCount={showsErrorCount}
      title={titleOf(params)}
    >
      {announcements && (
        <>
          <AdvertBar pageName={announcements} />
          <KnowledgeGuide />
        </>
      )}
    </AnsweringFrame>
  );
}
