/** How loud or bright the phone is, from 0 to 1. */
export interface Level {
  get(): Promise<number>;
  set(level: number): Promise<void>;
}
