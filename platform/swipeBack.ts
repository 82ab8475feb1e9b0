/** Phones draw the iPhone's swipe back themselves, in the screen stack. */
export const onSwipeBack = (_handler: () => void) => () => {};
