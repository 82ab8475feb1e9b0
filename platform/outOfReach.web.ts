/** In a browser, what only was hidden would still be read out while a button in it has the focus. */
export const outOfReach = (isOut: boolean) => ({ inert: isOut });
