/** A browser reads out by itself what comes with the role "alert". */
export const announce = (_text: string) => {};
