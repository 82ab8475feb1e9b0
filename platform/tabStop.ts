/** A phone has no Tab key, and what is no stop for it could not be clicked by Android's screen reader either. */
export const noTabStop = {};
