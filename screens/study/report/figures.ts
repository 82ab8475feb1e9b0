import { studyLines } from '../../../components/question/charts/options';
import { currencyDate } from '../../../core/dates';
import type { Count } from '../../../services/records';
import type { SeasonFigures, StudyFigures } from '../../../services/studyReport';

export const dayOf = (date: string) => currencyDate(date, 10);

export const weekLines = (days: StudyFigures['details_data']) =>
  studyLines(
    days.map(({ listen_date }) => dayOf(listen_date)),
    days.map(({ study_time }) => Number(study_time) || 0),
    days.map(({ listen_time }) => Number(listen_time) || 0),
  );

/** How the student does in an exam season. Where the school doesn't count knowledge points, his scores stand first. */
export function seasonRespects(figures: SeasonFigures) {
  const { learned_knowledge_count: learned, test_average_score } = figures;
  const hasScores = learned === null || learned === 'null';
  const minutes = (seconds?: Count) => (Number(seconds) || 0) / 60;
  return [
    hasScores ? { name: '测试平均分', value: test_average_score } : { name: '已学知识点', value: learned },
    { name: '做题正确率', value: figures.right_rate },
    { name: '听课时长', value: minutes(figures.total_listen_time), unit: '分' },
    { name: '累计学习时长', value: minutes(figures.total_learn_time), unit: '分' },
    { name: '做题总量', value: figures.question_done_count },
  ].map(({ name, value, unit = '' }) => ({ name, value: Number(value) || 0, unit }));
}
