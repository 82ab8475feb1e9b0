import { getTimeStamp } from '../../../core/dates';
import { navigate } from '../../../core/navigation';
import { dispatch, getState } from '../../../core/store';
import { findHandedInLeague } from '../../../models/answerQueue/keptTests';
import { currentStudent } from '../../../models/app/currentStudent';
import { sameId } from '../../../models/ids';
import { getWanRace, type Race } from '../../../services/leagues';

export type RaceState = 'coming' | 'running' | 'over';

/** A time that is missing lies before any other. */
const timeOf = (text: string | null | undefined) => (text ? getTimeStamp(text) : 0);

/** Nothing where the race's times can't be read. */
export function raceState({ start_time, end_time }: Partial<Race>, now: number): RaceState | undefined {
  const [start, end] = [timeOf(start_time), timeOf(end_time)];
  if (start > now) return 'coming';
  if (start < now && now < end) return 'running';
  if (end < now) return 'over';
}

/** The major's races, and the rules. */
export function loadRaces() {
  const { user, currentMajor } = getState().app;
  return getWanRace({ major_id: currentMajor.majorId, user_id: user.id });
}

/** Opens the race's paper, or its report once the student has handed it in for the subject. */
export function enterRace({ race_name, paper_id, papers }: Race, asOf: number | undefined) {
  const { subjectId } = currentStudent();
  const taken = papers.find((paper) => sameId(paper.subject_id, subjectId));
  // Handed in, it may still be on its way to the school.
  const report = taken?.paper_type ?? findHandedInLeague(paper_id, asOf)?.paper_id;
  const league = {
    istest: 'ls',
    examName: race_name,
    chaptername: '模考联赛',
    originalPage: '模考联赛',
    isTestType: '套卷',
  } as const;
  if (report) dispatch(navigate('ExamTestresult', { ...league, paperid: report }));
  else dispatch(navigate('TikuExamtest', { ...league, paperid: paper_id, testType: 'cs' }));
}
