const patience = 10_000;

/** Whether what began then is still waited for. After that whoever asks again starts it anew. */
export const isAwaited = (since: number) => performance.now() - since < patience;
