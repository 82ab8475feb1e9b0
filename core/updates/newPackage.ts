import { showAlert } from '../../platform/alert';
import { buildNumber, versionName } from '../../platform/device';
import { canOpenLink, openLink } from '../../platform/links';
import { os } from '../../platform/os';
import { packageInstaller } from '../../platform/packageInstaller';
import { modelHide } from '../messages';
import { answerWithin } from '../requests/answerWithin';
import { appConfig } from '../settings';

/** The school's notice of the newest package of the whole client. */
export interface VersionCtrlInfo {
  versionCode: number | string;
  versionName: string;
  updateDes: string;
  /** The upgrade popup offers no refusal. */
  forceUpdate?: boolean;
  /** The Android package file. */
  apkUrl: string;
}

let showUpgrade: (info: VersionCtrlInfo) => void | Promise<void> = () => {};

/** Hands in the upgrade popup. */
export function connectUpdates(connections: { showUpgrade: typeof showUpgrade }) {
  showUpgrade = connections.showUpgrade;
}

export const getAppVersion = () =>
  answerWithin(60_000, async (signal): Promise<VersionCtrlInfo> => {
    const reply = await fetch(os === 'ios' ? appConfig.iosVesCtr : appConfig.adVesCtr, { signal });
    if (!reply.ok) throw new Error(`The version document is answered with ${reply.status}`);
    return reply.json();
  });

const leaveButton = [{ text: '退出' }];

/** Looks for a newer package and offers it. Mode 0 is silent without one, mode 1 says that this is the newest. */
export async function isUpdateApkVersion(mode: 0 | 1 = 1) {
  try {
    const info = await getAppVersion();
    if (Number(buildNumber()) < Number(info.versionCode)) await showUpgrade(info);
    else if (mode === 1) showAlert('提示', `已是最新版本 V${versionName()}`, leaveButton);
  } catch (error) {
    console.log(error);
  }
}

/** Opens an address in the system, where it can be opened. */
async function openIfPossible(address: string) {
  const opens = await canOpenLink(address);
  if (opens) await openLink(address);
  return opens;
}

/** Closes the popup and fetches the new package; an iPhone's comes from the store. */
export async function downloadFile(address: string) {
  modelHide();
  if (os === 'android') packageInstaller.downloading(address, 'tvlAppNew.apk');
  else await openIfPossible(appConfig.appStoreUrl).catch((error) => console.log(error));
}

export async function forceUpdate(address: string) {
  try {
    if (!(await openIfPossible(address))) showAlert('提示', `无效url: ${address}`, leaveButton);
  } catch (error) {
    console.log('An error occurred', error);
  }
}
