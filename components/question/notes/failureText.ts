/** What a request that failed says about it, for the user. */
export const failureText = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** What has failed, with the reason behind it; the mark between the two goes where the server gives no reason. */
export const withReason = (failed: string, reason = '') =>
  reason ? failed + reason : failed.replace(/-*(msg)?[-，]+$/, '');
