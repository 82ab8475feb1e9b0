import type { Phone } from './phone.ts';

/** Taps the button beside a study task. */
export const openTask = ({ shown }: Phone, name: string) =>
  shown(name).locator('xpath=../../..').getByRole('button').click();
