import { rmSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { type ConfigPlugin, withAppBuildGradle, withDangerousMod } from 'expo/config-plugins';

/**
 * Gradle and Xcode bundle a release by themselves, and nobody names its settings to them. Expo reads this file for
 * releases only: they get the settings with which their projects were written. Where none were named, none is built.
 */
const namesSettings: ConfigPlugin<'android' | 'ios'> = (config, platform) =>
  withDangerousMod(config, [
    platform,
    (native) => {
      const file = join(native.modRequest.projectRoot, '.env.production.local');
      const { DEPLOYMENT } = process.env;
      if (DEPLOYMENT) writeFileSync(file, `DEPLOYMENT='${resolve(DEPLOYMENT)}'\n`);
      else rmSync(file, { force: true });
      return native;
    },
  ]);

const bundling = `
// Gradle would keep the last bundle when only the deployment's settings have changed.
tasks.matching { it.name.startsWith('createBundle') }.configureEach { outputs.upToDateWhen { false } }
`;

const bundlesAnew: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (android) => {
    const { modResults } = android;
    if (!modResults.contents.includes(bundling)) modResults.contents += bundling;
    return android;
  });

export default ((config) => namesSettings(namesSettings(bundlesAnew(config), 'android'), 'ios')) satisfies ConfigPlugin;
