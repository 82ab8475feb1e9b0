import { useEffect, useEffectEvent, useState } from 'react';
import { flattenSet, type Question, type QuestionSet } from '../../../components/question/rules';
import { useSelector } from '../../../core/store';

/** The questions of a set that a video explains, in the order of the set. */
const explained = (set: Partial<QuestionSet> | null) =>
  flattenSet(set?.testset).filter((question) => question.video_analysis_url);

/** How long a student sees that the next video follows, in seconds. */
const pause = 3;

/** The analysis videos of the set that the student answers, one after the other. */
export function useAnalyses(isWanted: boolean) {
  const { chapterTestList, chapterTestUniqueId: tapped } = useSelector((state) => state.courseList);
  const [all] = useState(() => (isWanted ? explained(chapterTestList as Partial<QuestionSet> | null) : []));
  const [current, setCurrent] = useState(() => all.find(({ unique_id }) => unique_id && unique_id === tapped));
  const [isContinuous, setContinuous] = useState(false);
  const [countdown, setCountdown] = useState(0);

  function show(question: Question) {
    setCountdown(0);
    setCurrent(question);
  }
  const next = current && all[all.indexOf(current) + 1];
  const tick = useEffectEvent(() => {
    if (countdown > 1) setCountdown(countdown - 1);
    else if (next) show(next);
  });
  useEffect(() => {
    if (!countdown) return;
    const timer = setTimeout(() => tick(), 1000);
    return () => clearTimeout(timer);
  }, [countdown]);

  /** A video has ended. In full screen the next one follows at once. */
  function end(isFull: boolean) {
    if (!isContinuous || !next) return;
    if (isFull) show(next);
    else setCountdown(pause);
  }
  return { all, current, show, isContinuous, setContinuous, countdown, end };
}
