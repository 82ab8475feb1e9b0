import { useState } from 'react';
import { AnsweringFrame } from '../../../components/question/frame/AnsweringFrame';
import type { AnsweringWay } from '../../../components/question/frame/answeringWay';
import { useAnswering } from '../../../components/question/frame/useAnswering';
import { useTestSet } from '../../../components/question/frame/useBeginning';
import { useTimedTest } from '../../../components/question/frame/useTimedTest';
import { useParams } from '../../../core/navigation';
import { getState } from '../../../core/store';
import { handInTest, kindOf, loadTest, openReport, titles } from './chapterTests';

const way: AnsweringWay = { setupType: 2, nextDelay: 500, kindFrom: 'group' };

/** A timed test over the questions of a chapter, of several chapters or of a day. */
export function TikuChapertest() {
  const params = useParams<'TikuChapertest'>();
  const [userId] = useState(() => getState().app.user.id);
  const answering = useAnswering(way);
  const timed = useTimedTest(answering, {
    send: (set, questions, onWait) => handInTest(params, { set, questions, userId }, onWait),
    openReport: (set) => openReport(params, set),
    opensWhenEmpty: true,
  });

  const retry = useTestSet(answering, () => loadTest(params));

  return <AnsweringFrame answering={answering} onRetry={retry} timed={timed} title={titles[kindOf(params)]} />;
}
