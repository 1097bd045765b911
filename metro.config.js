const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The animation player's WebAssembly file is served with the application, not fetched from elsewhere.
config.resolver.assetExts.push('wasm');

module.exports = config;
