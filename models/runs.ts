const started = new Map<string, number>();
const finished = new Map<string, number>();

/** Numbers the overlapping runs of one choice or load, so that a newer one wins whichever reply comes first. */
export function startRun(name: string) {
  const run = (started.get(name) ?? 0) + 1;
  started.set(name, run);
  return {
    /** No other run was started since. */
    isNewest: () => started.get(name) === run,
    /** Marks the run as done; false when a newer one was done before it. */
    finish() {
      if (run < (finished.get(name) ?? 0)) return false;
      finished.set(name, run);
      return true;
    },
  };
}
