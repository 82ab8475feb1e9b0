import { useEffect, useEffectEvent, useState } from 'react';
import { AnsweringFrame } from '../../../components/question/frame/AnsweringFrame';
import { useAnswering } from '../../../components/question/frame/useAnswering';
import { useTestSet } from '../../../components/question/frame/useBeginning';
import { useTimedTest } from '../../../components/question/frame/useTimedTest';
import { useParams } from '../../../core/navigation';
import { getState } from '../../../core/store';
import { handInPaper, openReport, reportStart } from './handIn';
import { loadPaper, paperRows } from './paperKinds';

/** A whole paper against the clock, scored by points. */
export function PaperTest() {
  const params = useParams<'TikuExamtest' | 'ExamPaper'>();
  const [userId] = useState(() => getState().app.user.id);
  const { way, title } = paperRows[params.istest];
  const answering = useAnswering(way);
  const timed = useTimedTest(answering, {
    send: (set, questions, onWait) => handInPaper(params, { set, questions, userId }, onWait),
    openReport: (set) => openReport(params, set),
  });
  const begin = useEffectEvent(() => reportStart(params));
  useEffect(() => begin(), []);
  const retry = useTestSet(answering, () => loadPaper(params));

  return (
    <AnsweringFrame answering={answering} onRetry={retry} timed={timed} title={title ?? params.chaptername ?? ''} />
  );
}
