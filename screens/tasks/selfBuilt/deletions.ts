import { observable, useObservable } from '../../../core/observable';

const deletions = observable(0);

/** The task that the student has built is gone, or may be. */
export const noteDeletion = () => deletions.set(deletions.get() + 1);

/** Belongs to the keys of what holds tasks: what was loaded before a deletion still has the deleted one. */
export const useDeletions = () => useObservable(deletions);
