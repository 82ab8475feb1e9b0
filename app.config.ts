import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { checkSettings } from './scripts/settings.mjs';

const settings = JSON.parse(readFileSync(checkSettings(), 'utf8'));

/** Packages of the client's script are taken only when signed: without a certificate to test them by, none are. */
const updates: ExpoConfig['updates'] = settings.hotUpdateCertificate
  ? {
      url: settings.hotUpdateUrl,
      checkAutomatically: 'NEVER',
      codeSigningCertificate: settings.hotUpdateCertificate,
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    }
  : { enabled: false };

const config: ExpoConfig = {
  name: 'Tarvel网校',
  slug: 'tarvel',
  // Alipay leads back to the client by the second.
  scheme: ['tarvel', settings.alipayScheme],
  version: '1.0.0',
  runtimeVersion: { policy: 'appVersion' },
  updates,
  orientation: 'default',
  icon: './app/assets/images/icon.png',
  userInterfaceStyle: 'light',
  ios: {
    bundleIdentifier: 'com.tarvel.client',
    buildNumber: '1',
    supportsTablet: false,
    usesAppleSignIn: true,
    // WeChat comes back by the app's id as a scheme, or by a link into the client.
    associatedDomains: [`applinks:${new URL(settings.wechatUnLinks).host}`],
    scheme: settings.wechatAppId,
    infoPlist: { LSApplicationQueriesSchemes: ['weixin', 'weixinULAPI'] },
  },
  android: {
    package: 'com.tarvel.client',
    versionCode: 1,
    // Asked for by the generated project and by the libraries of the album and the brightness, and of no use to the client.
    blockedPermissions: ['SYSTEM_ALERT_WINDOW', 'READ_MEDIA_VISUAL_USER_SELECTED', 'WRITE_SETTINGS'].map(
      (name) => `android.permission.${name}`,
    ),
    adaptiveIcon: { foregroundImage: './app/assets/images/adaptive-icon.png', backgroundColor: '#FFFFFF' },
  },
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/images/favicon.png' },
  plugins: [
    './plugins/android',
    './plugins/signedRelease',
    './plugins/releaseSettings',
    ['./plugins/ios', { downFolder: settings.downFolder }],
    ['expo-splash-screen', { image: './app/assets/images/splash.png', imageWidth: 200, backgroundColor: '#FFFFFF' }],
    ['expo-font', { fonts: ['./app/assets/fonts/icomoon.ttf'] }],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-apple-authentication',
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT' }],
    [
      'expo-image-picker',
      {
        photosPermission: '选择照片作为头像、答案、提问、评价、反馈、申请或教案图片，选择试讲视频',
        cameraPermission: '拍照作为头像、答案、提问、评价、反馈、申请或教案图片',
        microphonePermission: false,
      },
    ],
    ['expo-media-library', { savePhotosPermission: '把图片保存到您的相册', granularPermissions: [] }],
  ],
  experiments: { reactCompiler: true },
};

export default config;
