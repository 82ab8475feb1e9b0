/** What a request that failed says about it, for the user. */
export const failureText = (error: unknown) => (error instanceof Error ? error.message : String(error));
