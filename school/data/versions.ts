/** The version documents: the newest package for Android and for iPhones. */
const newest = { versionCode: 1, versionName: '1.0.0', updateDes: '修复已知问题，优化做题体验', forceUpdate: false };

export const versions: Record<string, object> = {
  '/files/rn/app/adVesCtr.json': { ...newest, apkUrl: '/files/rn/app/tvlApp.apk' },
  '/files/rn/app/iosVesCtr.json': newest,
};
