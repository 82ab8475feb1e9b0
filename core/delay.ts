export const delay = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** What a promise brings, or nothing once it has taken too long. */
export async function atMost<T>(ms: number, promise: Promise<T>): Promise<T | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLong = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), ms);
  });
  return Promise.race([promise, tooLong]).finally(() => clearTimeout(timer));
}
