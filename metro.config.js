const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const deployment = path.resolve(process.env.DEPLOYMENT ?? path.join(__dirname, 'deployment/sample.json'));

const config = getDefaultConfig(__dirname);
config.watchFolders = [...(config.watchFolders ?? []), path.dirname(deployment)];
config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: true,
    // The player's base class is set up by another package, which must therefore be loaded first.
    inlineRequires: { blockList: { [require.resolve('expo-video/build/VideoPlayer.web.js')]: true } },
  },
});

const modules = {
  deployment,
  // Its other builds lose their named helpers when bundled for a phone.
  tslib: require.resolve('tslib/tslib.es6.js'),
};
// With GALLERY, the bundle shows the components in each of their states in place of the client.
if (process.env.GALLERY) modules['./screens/Root'] = path.join(__dirname, 'tests/gallery/Root.tsx');

config.resolver.resolveRequest = (context, name, platform) =>
  modules[name] ? { type: 'sourceFile', filePath: modules[name] } : context.resolveRequest(context, name, platform);

module.exports = config;
