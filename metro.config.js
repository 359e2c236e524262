const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Code runs when it is first used, not all of it at the start.
const getTransformOptions = config.transformer.getTransformOptions;
config.transformer.getTransformOptions = async (...args) => {
  const options = (await getTransformOptions?.(...args)) ?? {};
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

module.exports = config;
