import { observable } from '../observable';

export interface Toast {
  msg: string;
  /** Tells two toasts of the same text apart. */
  id: number;
}

export const currentToast = observable<Toast | null>(null);

let timer: ReturnType<typeof setTimeout> | undefined;
let lastId = 0;

export function hideToast() {
  clearTimeout(timer);
  currentToast.set(null);
}

/** Shows a short text over everything. */
export function showToast({ msg, duration = 2000 }: { msg: string; duration?: number }) {
  clearTimeout(timer);
  lastId += 1;
  currentToast.set({ msg, id: lastId });
  timer = setTimeout(hideToast, duration);
}
