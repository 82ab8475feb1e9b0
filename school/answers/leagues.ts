/*
 * Runs the mock-exam leagues: lists the races of a major, starts a paper, shows the last attempt
 * and ranks it among fixed rivals. A subject and a paper type together identify a paper, which
 * paperAsked resolves for the three exam handlers. Attempts live in the student's study, so a race
 * shows as taken as soon as taken() finds one.
 */
import { type Answers, type Asked, Refusal } from '../asked.ts';
import { findMajor } from '../data/majors.ts';
import { raceRules, races, rivals } from '../data/races.ts';
import { studyOf } from '../study.ts';
import { beginTest, paperSet, summary } from '../timedTests.ts';
import { dayText } from '../times.ts';
import { fullScore, paperOf, questionsFor, taken } from '../wholePapers.ts';

const dayAfter = (days: number) => dayText(Date.now() + days * 86_400_000);
/**
 * Races are dated relative to today: [-1, 2] runs from the start of yesterday to the end of the
 * day after tomorrow, and moves on daily.
 */
const raceTime = ([from, to]: [number, number]) => ({
  start_time: `${dayAfter(from)} 00:00:00`,
  end_time: `${dayAfter(to)} 23:59:59`,
});

/** The league's paper in the subject that was asked for, and how the user did in it last. */
function paperAsked(asked: Asked) {
  const subject = asked.number('subject_id');
  const paper = paperOf(subject, asked.number('paper_type'));
  const study = studyOf(asked);
  // `last` is undefined for a student who has not taken the paper, and callers must allow for
  // that.
  return { study, paper, questions: questionsFor(subject, asked.number('paper_type')), last: taken(study, paper)[0] };
}

/** The mock-exam leagues: races in which everyone takes the same paper. */
export const leagues: Answers = {
  '/app/ExamPaper/getWanRace': (asked) => {
    const study = studyOf(asked);
    const major = asked.number('major_id');
    // A major without races gives an empty list. `papers` names only the subjects in which the
    // student has taken this race's paper.
    return {
      races: (races[major] ?? []).map(({ id, name, days, paper }) => ({
        id,
        race_name: name,
        ...raceTime(days),
        paper_id: paper,
        papers: findMajor(major)
          ?.subjects.filter((subject) => taken(study, paperOf(subject.id, paper)).length > 0)
          .map((subject) => ({ subject_id: subject.id, paper_type: paper })),
      })),
      rules: raceRules,
    };
  },
  '/app/ExamPaper/wanExamPaper': (asked) => {
    const { study, paper, questions } = paperAsked(asked);
    return { examdata: paperSet(study, beginTest(study, 0, questions, paper)) };
  },
  '/app/ExamPaper/viewWanExam': (asked) => {
    const { study, last } = paperAsked(asked);
    if (!last) throw new Refusal('您还没有参加这场联赛');
    return { examdata: paperSet(study, last) };
  },
  '/app/ExamPaper/getWanExamRanking': (asked) => {
    const { questions, last } = paperAsked(asked);
    // Races of all majors are searched, and the first with this paper type supplies the dates and
    // the `unranked` setting.
    const race = Object.values(races)
      .flat()
      .find(({ paper }) => paper === asked.number('paper_type'));
    if (!race) throw new Refusal('没有这场联赛');
    const { image_icon, user_nicename } = asked.account.user;
    const own = last && { image_icon, user_nicename, usetime: summary(last).usetime, ev: last.score ?? 0 };
    // Rivals hold a share of the full score, so they fit a paper of any size: 0.8 of 150 gives
    // 120.
    const others = rivals.map(([name, share, seconds, hasPicture]) => ({
      image_icon: hasPicture ? '/files/tvl_we_app/teacher/33.jpg' : '',
      user_nicename: name,
      usetime: seconds,
      ev: Math.round(fullScore(questions) * share),
    }));
    // Higher scores come first, and equal ones are ordered by less time: 120 in 3000 seconds
    // stands before 120 in 3600.
    const ranking = [...others, ...(own ? [own] : [])].sort(
      (one, other) => other.ev - one.ev || one.usetime - other.usetime,
    );
    // indexOf finds the student because the very same object was put in the ranking; adding 1
    // makes places start at 1. An unranked race hides the list but still tells the student's own
    // place.
    return {
      race_time: [raceTime(race.days)],
      userorder: own ? ranking.indexOf(own) + 1 : '',
      userscore: own?.ev ?? '',
      usetime: own?.usetime ?? '',
      user100: race.unranked ? [] : ranking,
    };
  },
};
