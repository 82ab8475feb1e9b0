import { useState } from 'react';
import { AnsweringFrame } from '../../../components/question/frame/AnsweringFrame';
import type { AnsweringWay } from '../../../components/question/frame/answeringWay';
import { useAnswering } from '../../../components/question/frame/useAnswering';
import { useTestSet } from '../../../components/question/frame/useBeginning';
import { useTimedTest } from '../../../components/question/frame/useTimedTest';
import { getState } from '../../../core/store';
import type { LessonTestKind } from './kinds';

const way: AnsweringWay = {
  setupType: 2,
  nextDelay: 500,
  kindFrom: 'group',
  unanswered: '请先给出您得答案！',
  ends: ['已经是第一题了', '已经是最后一题了'],
};

interface LessonTestProps<Params> {
  kind: LessonTestKind<Params>;
  params: Params;
  title?: string;
}

/** A test that goes with the lessons: the student takes his time, and hands it in. */
export function LessonTest<Params>({ kind, params, title }: LessonTestProps<Params>) {
  const [userId] = useState(() => getState().app.user.id);
  const answering = useAnswering(way);
  const timed = useTimedTest(answering, {
    send: (set, questions, onWait) => kind.handIn(params, { set, questions, userId }, onWait),
    openReport: (set) => kind.openReport(params, { set, questions: answering.list.held.get().questions, userId }),
    opensWhenEmpty: true,
    endlessQuestion: '是否结束课后作业测试？',
  });
  const retry = useTestSet(answering, () => kind.load(params, userId));
  return <AnsweringFrame answering={answering} onRetry={retry} timed={timed} title={title} />;
}
