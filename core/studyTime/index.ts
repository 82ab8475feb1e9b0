export { connectStudyTime } from './middleware';
export type { UsageTimeReport } from './monitor';
