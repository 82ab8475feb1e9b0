import type { Os } from './os';

/** The browser plays an Android phone, or an iPhone with `?os=ios`. */
export const os: Os = new URLSearchParams(globalThis.location?.search).get('os') === 'ios' ? 'ios' : 'android';
