const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The libraries lie in the project around it.
config.watchFolders = [join(__dirname, '../../../node_modules')];

module.exports = config;
