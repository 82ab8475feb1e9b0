import { requireOptionalNativeModule } from 'expo';
import { openLink } from './links';

interface DownloadApk {
  downloading(address: string, fileName: string): void;
}

/**
 * Android: downloads a new package of the whole client and starts its installation. Where the app does not carry the
 * module for it, the system's browser downloads the package.
 */
export const packageInstaller: DownloadApk = {
  downloading(address, fileName) {
    const native = requireOptionalNativeModule<DownloadApk>('DownloadApk');
    if (native) native.downloading(address, fileName);
    else openLink(address).catch((error) => console.log(error));
  },
};
