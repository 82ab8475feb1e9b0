import { dispatch, getState } from '../../../core/store';
import type { TestSetup } from '../../../models/tiku/state';

/** What a screen practises: nothing with settings of its own (0), chapters (1), tests (2), wrong questions (3). */
export type SetupType = 0 | 1 | 2 | 3;

type Switch = 'isToggle' | 'chapterToggle' | 'errToggle' | 'chapterAutoAnalysis' | 'errAutoAnalysis';

/** The switches of each kind of practice: the next question comes by itself, the analysis shows by itself. */
export const automatic: Record<SetupType, { next?: Switch; analysis?: Switch }> = {
  0: {},
  1: { next: 'chapterToggle', analysis: 'chapterAutoAnalysis' },
  2: { next: 'isToggle' },
  3: { next: 'errToggle', analysis: 'errAutoAnalysis' },
};

export const isOn = (setup: TestSetup, name: Switch | undefined) => !!name && setup[name];

/** Closes the settings and the error report, which would else open by themselves on the next answering screen. */
export function closeWindows() {
  const { isSetup, isModal } = getState().tiku.testSetup;
  if (isSetup || isModal) changeSetup({ isSetup: false, isModal: false });
}

export const changeSetup = (fields: Partial<TestSetup>) =>
  dispatch({ type: 'tiku/updateState', payload: { testSetup: { ...getState().tiku.testSetup, ...fields } } });
