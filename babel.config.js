// React Native's own `fetch` can send the files of a form by their addresses; Expo's cannot.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

module.exports = function (api) {
  api.cache(true);
  return { presets: ['babel-preset-expo'] };
};
