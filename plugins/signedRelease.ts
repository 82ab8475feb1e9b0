import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';

/** The properties are those of Gradle on the machine that builds, see README. */
const signing = `
// What the client installs as its own update is known by this key alone: it must be the school's, and nobody else's.
android {
    signingConfigs {
        release {
            def keyStore = findProperty('TARVEL_KEY_STORE')
            storeFile = keyStore ? file(keyStore) : null
            storePassword = findProperty('TARVEL_KEY_STORE_PASSWORD')
            keyAlias = findProperty('TARVEL_KEY_ALIAS')
            keyPassword = findProperty('TARVEL_KEY_PASSWORD')
        }
    }
    buildTypes {
        release {
            signingConfig = signingConfigs.release
        }
    }
}
`;

/** The generated Android project would sign a release with a key that everybody has. */
const signedRelease: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (android) => {
    const { modResults } = android;
    if (!modResults.contents.includes(signing)) modResults.contents += signing;
    return android;
  });

export default signedRelease;
