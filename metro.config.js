const { join } = require('node:path');
const { FileStore } = require('@expo/metro/metro-cache');
const { Chunk } = require('@expo/metro-config/build/serializer/chunking/Chunk');
const { getDefaultConfig } = require('expo/metro-config');

// The framework names the files of lazily loaded modules after their code, but not in development builds: there, one of
// two modules called "index" replaced the other. Names them after their paths, until the framework tells them apart.
const readCode = Chunk.prototype.getStableChunkSource;
Chunk.prototype.getStableChunkSource = function (config) {
  return readCode.call(this, config) || this.name;
};

// Hot reload needs this function to show its progress, and Node 20 lacks it. With Node 22 this can go.
Promise.withResolvers ??= () => {
  const parts = {};
  parts.promise = new Promise((resolve, reject) => Object.assign(parts, { resolve, reject }));
  return parts;
};

const config = getDefaultConfig(__dirname);
// WebAssembly files (the barcode decoder's) are served with the application, not fetched from elsewhere.
config.resolver.assetExts.push('wasm');
// A library's style sheet is served as a file for the only page that needs it: imported, every start would wait for it.
config.resolver.sourceExts = config.resolver.sourceExts.filter(extension => extension !== 'css');
config.resolver.assetExts.push('css');

// One store of transformed files for all builds, whatever their temporary folder: each file is transformed once.
config.cacheStores = [new FileStore({ root: join(__dirname, 'node_modules', '.cache', 'metro') })];
// A module runs when something of it is first used, not when the application starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// In a browser our screens get lighter versions of the toolkit's most used components. Libraries keep the originals.
const sources = join(__dirname, 'src');
const lightToolkit = join(sources, 'platform', 'lightToolkit');
const isReplaced = /react-native-web.dist.exports.(View|Text|Image|TouchableOpacity).index\.js$/;
config.resolver.resolveRequest = (context, name, platform) => {
  const found = context.resolveRequest(context, name, platform);
  const from = context.originModulePath;
  if (platform !== 'web' || !from.startsWith(sources) || from.startsWith(lightToolkit)) return found;
  const [, component] = isReplaced.exec(found.filePath) ?? [];
  return component ? { ...found, filePath: join(lightToolkit, `${component}.tsx`) } : found;
};

module.exports = config;
