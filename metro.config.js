const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// WebAssembly files (the barcode decoder's) are served with the application, not fetched from elsewhere.
config.resolver.assetExts.push('wasm');

module.exports = config;
