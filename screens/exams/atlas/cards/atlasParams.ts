import { useFeature } from '../../../../components/question/home/useFeature';
import { rnSensorsAnalytics } from '../../../../core/analytics';
import { useParams } from '../../../../core/navigation';
import { getState } from '../../../../core/store';
import type { Id } from '../../../../services/records';

/** With what the intelligent atlas is opened. */
export interface AtlasParams {
  /** Where its way back leads: "index", "StudyReportView", or else the question bank. */
  pageName?: string;
  /** The tab that it shows first. */
  tabInxData?: number;
  // Whether a feature is open to the user, and the membership that opens it.
  isStatus?: boolean;
  pop_type?: Id;
  specialPracticeStatus?: boolean;
  specialPractice_pop_type?: Id;
}

export const useAtlasParams = (): AtlasParams => useParams<'IntelligentAtlasView'>();

/** For what the atlas keeps locked. */
export const useAtlas = () => useFeature('IntelligentAtlasView', useAtlasParams());

export function trackAtlas(event: string, properties: Record<string, string> = {}) {
  const { majorName, subjectName } = getState().app.currentMajor;
  rnSensorsAnalytics(event, { major_name: majorName, subject_name: subjectName, ...properties });
}
