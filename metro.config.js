const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { checkSettings } = require('./scripts/settings.mjs');

/**
 * The bundler reads only folders that it watches, and `npm start` gives all that lies in those to the whole network. So
 * of settings that lie elsewhere it gets a copy, named by its content: another bundler may run with other settings.
 */
function withinProject(file) {
  if (file.startsWith(__dirname + path.sep)) return file;
  const content = fs.readFileSync(file);
  const copy = path.join(__dirname, '.build/deployments', `${createHash('sha256').update(content).digest('hex')}.json`);
  fs.mkdirSync(path.dirname(copy), { recursive: true });
  fs.writeFileSync(copy, content);
  return copy;
}

const deployment = withinProject(checkSettings());

const config = getDefaultConfig(__dirname);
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
  'react-native-web/dist/exports/Animated': path.join(__dirname, 'platform/animated.web.ts'),
};
// With GALLERY, the bundle shows the components in each of their states in place of the client.
if (process.env.GALLERY) modules['./screens/Root'] = path.join(__dirname, 'tests/gallery/Root.tsx');

config.resolver.resolveRequest = (context, name, platform) =>
  modules[name] ? { type: 'sourceFile', filePath: modules[name] } : context.resolveRequest(context, name, platform);

module.exports = config;
