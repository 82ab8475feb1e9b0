/** For a view that something else covers, or that rests: whoever can't see it doesn't get to it either. */
export const outOfReach = (isOut: boolean) => ({ 'aria-hidden': isOut });
