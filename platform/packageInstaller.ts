import { requireOptionalNativeModule } from 'expo';

interface DownloadApk {
  downloading(address: string, fileName: string): void;
}

/** Android: downloads a new package of the whole client and starts its installation. */
export const packageInstaller: DownloadApk = {
  downloading: (address, fileName) =>
    requireOptionalNativeModule<DownloadApk>('DownloadApk')?.downloading(address, fileName),
};
