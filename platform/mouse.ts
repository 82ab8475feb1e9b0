/** Only a browser has a mouse. */
export const undoDrag = () => {};

/** The style of a view that takes moves to the side. */
export const sideways = {};

/** The style of a view that takes moves in every direction. */
export const allWays = {};
