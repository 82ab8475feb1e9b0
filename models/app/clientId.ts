import { os } from '../../platform/os';

/** The number by which the servers know the client on this system. */
export const clientId = () => (os === 'ios' ? 2 : 1);
