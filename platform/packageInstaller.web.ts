import { noted } from './noted.web';
import type { packageInstaller as phone } from './packageInstaller';

export const packageInstaller: typeof phone = {
  downloading: (address, fileName) => noted('package', 'downloading', { address, fileName }),
};
