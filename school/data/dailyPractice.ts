interface Sample {
  /** Days without a set: the first, counted back from today, and every so many days from there. */
  rest: [daysAgo: number, every: number];
  /** The student has already taken today's set. */
  isDone?: true;
  /** How many other students have signed in today. */
  signedIn: number;
}

const usual: Sample = { rest: [2, 7], signedIn: 0 };

const samples: Record<number, Sample> = {
  31: { ...usual, signedIn: 386 },
  32: { ...usual, signedIn: 152, isDone: true },
  33: { rest: [0, 2], signedIn: 2 },
  121: { ...usual, signedIn: 57 },
  215: { ...usual, signedIn: 40 },
};

/** Daily practice by subject. */
export const dailyPracticeOf = (subject: number) => samples[subject] ?? usual;
