const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Code runs when it is first used, not all of it at the start.
const getTransformOptions = config.transformer.getTransformOptions;
config.transformer.getTransformOptions = async (...args) => {
  const options = (await getTransformOptions?.(...args)) ?? {};
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

// Code that two bundles share loads before the first screen. The catalogue shares nearly all: a build that
// is measured leaves it out, as a phone does, which reads code only when it runs.
if (process.env.WITHOUT_CATALOGUE) {
  config.resolver.resolveRequest = (context, name, platform) =>
    name.endsWith('/StorybookScreen')
      ? { type: 'empty' }
      : context.resolveRequest(context, name, platform);
}

module.exports = config;
