import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';

export const buildNumber = () => nativeBuildVersion ?? '1';
export const versionName = () => nativeApplicationVersion ?? '1.0.0';
