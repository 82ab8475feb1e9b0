import type { PracticeDefaults } from '../../services/records';
import { sameId } from '../ids';
import type { TestSetup } from './state';

/** The automatic switches as a major's defaults have them: 1 on, anything else off. */
export function withDefaults(setup: TestSetup, defaults: PracticeDefaults[]): TestSetup {
  const isOn = (type: number, field: 'auto_next' | 'auto_analysis') =>
    sameId(defaults.find((entry) => sameId(entry.type, type))?.[field], 1);
  return {
    ...setup,
    chapterToggle: isOn(1, 'auto_next'),
    chapterAutoAnalysis: isOn(1, 'auto_analysis'),
    isToggle: isOn(2, 'auto_next'),
    errToggle: isOn(3, 'auto_next'),
    errAutoAnalysis: isOn(3, 'auto_analysis'),
  };
}

/** The view that the server remembers: 1 questions by type, any other by knowledge point. */
export const withMode = (setup: TestSetup, { current_mode }: { current_mode?: number | string }): TestSetup => ({
  ...setup,
  isKnowledgeSwitch: !sameId(current_mode, 1),
});

export const withChapterMode = (setup: TestSetup, record: { current_mode?: number | string }): TestSetup =>
  setup.chapterView === undefined ? withMode(setup, record) : { ...setup, isKnowledgeSwitch: setup.chapterView };
