import { studyLines, studyRadar } from '../../../components/question/charts/options';
import { currencyDate } from '../../../core/dates';
import type { SeasonFigures, StudyFigures } from '../../../services/studyReport';

export const dayOf = (date: string) => currencyDate(date, 10);

export const weekLines = (days: StudyFigures['details_data']) =>
  studyLines(
    days.map(({ listen_date }) => dayOf(listen_date)),
    days.map(({ study_time }) => Number(study_time) || 0),
    days.map(({ listen_time }) => Number(listen_time) || 0),
  );

/** How the student does in an exam season. Where the school doesn't count knowledge points, his scores stand first. */
export function seasonRadar(figures: SeasonFigures) {
  const { learned_knowledge_count: learned, test_average_score } = figures;
  const hasScores = learned === null || learned === 'null';
  const values = [
    hasScores ? test_average_score : learned,
    figures.right_rate,
    Number(figures.total_listen_time ?? 0) / 60,
    Number(figures.total_learn_time ?? 0) / 60,
    figures.question_done_count,
  ];
  return studyRadar(
    values.map((value) => Number(value) || 0),
    hasScores ? '测试平均分' : '已学知识点',
  );
}
