/** Runs the jobs of one name one after another, in the order they were asked for. */
export function createQueues() {
  const last = new Map<string, Promise<unknown>>();
  return <T>(name: string, job: () => Promise<T>): Promise<T> => {
    const done = (last.get(name) ?? Promise.resolve()).then(job, job);
    last.set(name, done);
    // Most callers do not wait; a failure then is nobody's.
    done.catch(() => {});
    return done;
  };
}
