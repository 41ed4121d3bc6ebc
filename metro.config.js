const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The browser's font files.
config.resolver.assetExts.push('woff2');

/** Parts of libraries that the browser app never runs; without them its first page is a fifth lighter. */
const unusedInBrowser = [
  /react-native-web.*\/AnimatedFlatList$/,
  /react-native-web.*\/AnimatedSectionList$/,
  /@noble\/hashes\/(legacy|sha3)\.js$/,
  /\/_polyval\.js$/,
];

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web') return context.resolveRequest(context, name, platform);
  // The built file of the menu kit brings all of React Native into the browser; its sources do not.
  const wanted = name === 'react-native-popup-menu' ? `${name}/src` : name;
  const found = context.resolveRequest(context, wanted, platform);
  const path = found.filePath ?? '';
  return unusedInBrowser.some((part) => part.test(path.replace(/\.js$/, '')) || part.test(path)) ? { type: 'empty' } : found;
};

module.exports = config;
