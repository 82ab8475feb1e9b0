// Changes to the iPhone project that `app.config.ts` has no setting for.
import { CodeGenerator, type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';

/**
 * Lessons and documents can be downloaded again: they don't belong into the backup that a student pays for. The folder has
 * to be there when it is said of it.
 */
const withoutBackup: ConfigPlugin<{ downFolder: string }> = (config, { downFolder }) =>
  withAppDelegate(config, (ios) => {
    const { contents } = CodeGenerator.mergeContents({
      src: ios.modResults.contents,
      newSrc: `    if var downloads = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask).first {
      downloads.appendPathComponent(${JSON.stringify(downFolder)}, isDirectory: true)
      try? FileManager.default.createDirectory(at: downloads, withIntermediateDirectories: true)
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      try? downloads.setResourceValues(values)
    }
`,
      tag: 'downloads-without-backup',
      anchor: /return super\.application\(application, didFinishLaunchingWithOptions/,
      offset: 0,
      comment: '//',
    });
    ios.modResults.contents = contents;
    return ios;
  });

export default withoutBackup;
