const { join } = require('node:path');
const { FileStore } = require('@expo/metro/metro-cache');
const { Chunk } = require('@expo/metro-config/build/serializer/chunking/Chunk');
const { getDefaultConfig } = require('expo/metro-config');

// The framework tells the files of lazily loaded modules apart by their code, but leaves that out of development
// builds: of two modules called "index" one replaced the other. Their paths do instead, until it tells them apart itself.
const readCode = Chunk.prototype.getStableChunkSource;
Chunk.prototype.getStableChunkSource = function (config) {
  return readCode.call(this, config) || this.name;
};

const config = getDefaultConfig(__dirname);
// WebAssembly files (the barcode decoder's) are served with the application, not fetched from elsewhere.
config.resolver.assetExts.push('wasm');
// A library's style sheet is a file that its only page fetches: imported, every start would wait for it.
config.resolver.sourceExts = config.resolver.sourceExts.filter(extension => extension !== 'css');
config.resolver.assetExts.push('css');

// One store of transformed files for all builds, whatever their temporary folder: each file is transformed once.
config.cacheStores = [new FileStore({ root: join(__dirname, 'node_modules', '.cache', 'metro') })];
// A module runs when something of it is first used, not when the application starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// In a browser the toolkit's commonest components are made of lighter ones of our own, whoever asks for them.
const lightToolkit = join(__dirname, 'src', 'platform', 'lightToolkit');
const light = [
  ...['View', 'Text', 'Image', 'TouchableOpacity'].map(name => ({
    toolkit: join('react-native-web', 'dist', 'exports', name, 'index.js'),
    own: join(lightToolkit, `${name}.tsx`),
  })),
  {
    toolkit: join('react-native', 'Animated', 'useAnimatedProps.js'),
    own: join(lightToolkit, 'useAnimatedProps.ts'),
  },
];
config.resolver.resolveRequest = (context, name, platform) => {
  const found = context.resolveRequest(context, name, platform);
  if (platform !== 'web' || context.originModulePath.startsWith(lightToolkit)) return found;
  const lighter = light.find(({ toolkit }) => found.filePath?.endsWith(toolkit));
  return lighter ? { ...found, filePath: lighter.own } : found;
};

module.exports = config;
