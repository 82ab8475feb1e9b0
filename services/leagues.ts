import { tikuRequest } from '../core/requests';
import type { Shape } from '../core/requests/shape';
import { post } from './build';
import { type QuestionSet, questionSet } from './questions';
import type { Count, Id } from './records';

// `paper_type` is the id of the league's paper.

export interface Race {
  id: Id;
  race_name: string;
  start_time?: string | null;
  end_time?: string | null;
  paper_id: Id;
  /** What the user has handed in, by subject. */
  papers: { subject_id: Id; paper_type: Id }[];
}

export const race: Shape<Race> = { papers: [{}] };

export interface RankedStudent {
  image_icon?: string | null;
  user_nicename?: string;
  /** Seconds. */
  usetime?: Count;
  /** The score. */
  ev?: Count;
}

/** The first hundred, and the user's own place, score and time. */
export interface LeagueRanking {
  race_time: Pick<Race, 'start_time' | 'end_time'>[];
  userorder?: Count;
  userscore?: Count;
  usetime?: Count;
  user100: RankedStudent[];
}

export const leagueRanking: Shape<LeagueRanking> = { race_time: [race], user100: [{}] };

export const getWanRace = post<'major_id' | 'user_id'>(tikuRequest, '/app/ExamPaper/getWanRace').gives<{
  races: Race[];
  rules: string[];
}>({ races: [race], rules: [] });
export const wanExamPaper = post<'user_id' | 'subject_id' | 'paper_type'>(
  tikuRequest,
  '/app/ExamPaper/wanExamPaper',
).gives<{
  examdata?: QuestionSet;
}>({ examdata: questionSet });
export const viewWanExam = post<'subject_id' | 'paper_type' | 'user_id'>(
  tikuRequest,
  '/app/ExamPaper/viewWanExam',
).gives<{
  examdata?: QuestionSet;
}>({ examdata: questionSet });
export const getWanExamRanking = post<'subject_id' | 'paper_type' | 'user_id'>(
  tikuRequest,
  '/app/ExamPaper/getWanExamRanking',
).gives<LeagueRanking>(leagueRanking);
/** A league's hand-in, whose `save` is null where nothing was answered. */
export const wanExamSave = post<'save' | 'exam_id' | 'user_id' | 'examvalue'>(
  tikuRequest,
  '/app/ExamTest/examSave',
).gives<{
  result?: Count;
}>({});
