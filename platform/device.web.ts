export const buildNumber = () => '1';
export const versionName = () => '1.0.0';
