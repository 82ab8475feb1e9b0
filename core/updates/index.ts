import { backgroundUpdate } from './hotUpdate';
import { downloadFile, forceUpdate, getAppVersion, isUpdateApkVersion } from './newPackage';

export { connectUpdates, type VersionCtrlInfo } from './newPackage';

/** New versions: of the whole client, and of its script package. */
export const appVersionCtrl = { isUpdateApkVersion, getAppVersion, downloadFile, forceUpdate, backgroundUpdate };
