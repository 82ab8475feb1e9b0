// Changes to the Android project that `app.config.ts` has no setting for.
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
  withDangerousMod,
} from 'expo/config-plugins';

const { getMainActivityOrThrow } = AndroidConfig.Manifest;

/** Android tells only a client that names the scheme whether WeChat could be opened. */
const mayOpenWeChat: ConfigPlugin = (config) =>
  withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    const intent = [
      {
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': 'weixin' } }],
      },
    ];
    manifest.queries = [...(manifest.queries ?? []), { intent }];
    return android;
  });

/**
 * An iPhone is told the same by `initialOrientation`: the client measures the screen once, upright, when it starts. From
 * 600 dp on, which tablets and unfolded phones have, Android keeps to it only where the property asks for that.
 */
const startsUpright: ConfigPlugin = (config) =>
  withAndroidManifest(config, (android) => {
    const activity = getMainActivityOrThrow(android.modResults);
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    activity.$['android:screenOrientation'] = 'portrait';
    Object.assign(activity, { property: [{ $: { 'android:name': name, 'android:value': 'true' } }] });
    return android;
  });

/** On a phone set to dark, the texts of fields would else be white on the client's white. */
const staysLight: ConfigPlugin = (config) =>
  withAndroidStyles(config, (android) => {
    const theme = android.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
    if (!theme) throw new Error('The Android project has no AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return android;
  });

/**
 * A release leaves out the Java that nothing seems to call, and renames the rest. The libraries behind the compression of
 * videos find their own classes and files by name, and name some of their own that no phone has.
 */
const keepsCompression: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (android) => {
      const file = join(android.modRequest.platformProjectRoot, 'app/proguard-rules.pro');
      const kept = ['org.mp4parser', 'javazoom.jl', 'com.naman14.androidlame'];
      const missing = ['java.applet', 'javax.sound.sampled', 'org.slf4j.impl'];
      const { contents } = CodeGenerator.mergeContents({
        src: readFileSync(file, 'utf8'),
        newSrc: [
          ...kept.map((name) => `-keep class ${name}.** { *; }`),
          ...missing.map((name) => `-dontwarn ${name}.**`),
        ].join('\n'),
        tag: 'video-compression',
        anchor: /^/,
        offset: 0,
        comment: '#',
      });
      writeFileSync(file, contents);
      return android;
    },
  ]);

const all = [mayOpenWeChat, startsUpright, staysLight, keepsCompression];

export default ((config) => all.reduce((changed, change) => change(changed), config)) satisfies ConfigPlugin;
