const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const deployment = path.resolve(process.env.DEPLOYMENT ?? path.join(__dirname, 'deployment/sample.json'));

const config = getDefaultConfig(__dirname);
config.watchFolders = [...(config.watchFolders ?? []), path.dirname(deployment)];
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

const modules = {
  deployment,
  // Its other builds lose their named helpers when bundled for a phone.
  tslib: require.resolve('tslib/tslib.es6.js'),
};
config.resolver.resolveRequest = (context, name, platform) =>
  modules[name] ? { type: 'sourceFile', filePath: modules[name] } : context.resolveRequest(context, name, platform);

module.exports = config;
