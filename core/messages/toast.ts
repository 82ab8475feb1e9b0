import { announce } from '../../platform/announce';
import { observable } from '../observable';
import { signInEnd } from './signInEnd';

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

signInEnd.subscribe(() => signInEnd.get() && hideToast());

/** Shows a short text over everything, unless the student has something to read first. */
export function showToast({ msg, duration = 2000 }: { msg: string; duration?: number }) {
  if (signInEnd.get()) return;
  clearTimeout(timer);
  lastId += 1;
  currentToast.set({ msg, id: lastId });
  announce(msg);
  timer = setTimeout(hideToast, duration);
}
