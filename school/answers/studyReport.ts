/*
 * Reports on a subject in figures by day and in all, and in advice built on them. The entry that
 * told finds for the subject sets how many days are shown and which parts are left out; a subject
 * without an entry gets everything. Practice time comes from the study, listening time from the
 * learning record.
 */
import type { Answers, Asked } from '../asked.ts';
import { learningOf } from '../courses/learning.ts';
import { everything, plainSuggestions, suggestions, toldOf } from '../data/studyReport.ts';
import { dayOf, daysFrom, today, totalTime } from '../days.ts';
import { questionsOf } from '../questions.ts';
import { studyOf } from '../study.ts';
import { dayText } from '../times.ts';
import { capability } from './atlas.ts';

/**
 * Times are kept in seconds, and a missing one counts as 0. Halves round up: 89 seconds give 1
 * minute, 90 give 2.
 */
const minutes = (seconds = 0) => Math.round(seconds / 60);
const told = (asked: Asked) => toldOf[asked.number('subject_id')] ?? everything;

/** How a student gets on with a subject: day by day, and in the whole exam season. */
export const studyReport: Answers = {
  '/app/CourseIndex/getIndexStat': (asked) => {
    const { days, noSeason } = told(asked);
    const study = studyOf(asked);
    const { times } = learningOf(asked);
    // Untried questions drop out, and each tried one gives a single record, so the counts below
    // are of questions, not of attempts.
    const tries = questionsOf(asked.number('subject_id')).flatMap(({ id }) => study.tries.get(id) ?? []);
    const triesToday = tries.filter(({ time }) => dayText(time) === dayText(Date.now()));
    // The field names keep their 'today' even when the figures are for the whole season.
    const figures = (practised: number | undefined, listened: number | undefined, answers: typeof tries) => ({
      today_study_time: minutes(practised),
      today_time: minutes(listened),
      today_error_count: answers.filter(({ result }) => result === '2').length,
      today_count: answers.length,
    });
    // With 7 days the list starts six days before today, so that today is the last of the seven.
    return {
      details_data: daysFrom(today() - days + 1, today()).map((day) => ({
        listen_date: dayOf(day),
        study_time: minutes(study.times.get(day)),
        listen_time: minutes(times.get(day)),
      })),
      stat_data: figures(study.times.get(today()), times.get(today()), triesToday),
      all_data: noSeason ? null : figures(totalTime(study.times), totalTime(times), tries),
    };
  },
  '/app/Intelligent/IntelligentAtlas/getCapabilityForStudyReport': (asked) => {
    const { noPoints, noAdvice } = told(asked);
    // Such a subject gets no personal part at all, and its capability is not worked out.
    if (noAdvice) return { suggestion: [] };
    const { learned_knowledge_count, ...personal } = capability(studyOf(asked), asked);
    const total_listen_time = totalTime(learningOf(asked).times);
    const progress = {
      done: personal.question_done_count,
      right: personal.right_rate,
      minutes: minutes(total_listen_time),
    };
    // The listening time goes out in seconds, while the advice texts are given minutes. A
    // suggestion without a button is sent as not visible, with an empty label.
    return {
      personal: { ...personal, total_listen_time, learned_knowledge_count: noPoints ? null : learned_knowledge_count },
      suggestion: (noPoints ? plainSuggestions : suggestions).map(({ title, subTitle, content, button, jump }) => ({
        title,
        subTitle,
        content: content(progress),
        visible: button !== undefined,
        buttonText: button ?? '',
        jumpType: jump,
      })),
    };
  },
};
