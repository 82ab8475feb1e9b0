/** Only a browser has a mouse. */
export const undoDrag = () => {};

/** The style of a view that takes moves to the side. */
export const sideways = {};
