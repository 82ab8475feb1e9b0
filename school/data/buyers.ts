/** What students had bought before the school opened, by their ids: each subject whole, or only in part. */
export const bought: Record<number, [sku: number, how?: 'part'][]> = {
  10003: [[60712]],
  10005: [[60321], [60322, 'part']],
};

/** How many friends have joined a student's teams; the others have nobody yet. */
export const friends: Record<number, number> = { 10003: 2, 10005: 5 };

/** Who has claimed what his team was for. */
export const claimed: Record<number, number[]> = { 10006: [61311] };

/** The open group of a student: how many are in it, and how many hours it stays open after the school opened. */
export const groups: Record<number, { sku: number; members: number; hours: number }[]> = {
  10005: [{ sku: 60611, members: 2, hours: 20 }],
};
