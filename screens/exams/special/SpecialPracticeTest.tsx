import { useEffect, useEffectEvent } from 'react';
import { useLoaded } from '../../../components/loading/useLoaded';
import { AnsweringFrame } from '../../../components/question/frame/AnsweringFrame';
import { tellSaved } from '../../../components/question/frame/tellSaved';
import { useAnswering } from '../../../components/question/frame/useAnswering';
import { useWatchedQuestion } from '../../../components/question/frame/useWatchedQuestion';
import { tellReason } from '../../../core/messages';
import { back, useParams } from '../../../core/navigation';
import { dispatch } from '../../../core/store';
import { beginSection, loadSection, sectionActions, sectionWay } from './sectionPractice';

/** Practice of a whole section, without a clock. */
export function SpecialPracticeTest() {
  const section = useParams<'SpecialPracticeTest'>();
  const answering = useAnswering(sectionWay, sectionActions(section));
  useWatchedQuestion(answering);

  const { state, data, reload } = useLoaded(() => loadSection(section), [], {
    onFailure: tellReason,
  });
  const begin = useEffectEvent(() => beginSection(answering, data));
  useEffect(() => {
    if (state === 'loaded') begin();
  }, [state]);

  function leave() {
    answering.saveWritten();
    dispatch(back());
    void tellSaved(answering, '已为您自动保存当前答题进度');
  }

  return (
    <AnsweringFrame
      answering={answering}
      onLeave={leave}
      onRetry={state === 'failed' ? reload : undefined}
      title="基础练习"
    />
  );
}
