const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The libraries are those of the project around this one.
config.watchFolders = [join(__dirname, '../../../node_modules')];

module.exports = config;
