const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Our code runs when it is first used, not all of it at the start. Within a library imports are read once:
// looked up at each use they made a fifth of all calls until the day's jobs show. The bundler wants each of
// their files as a key: this object says that it has them.
const inlineRequires = {
  blockList: new Proxy({}, { has: (_, file) => file.includes('node_modules') }),
};
const getTransformOptions = config.transformer.getTransformOptions;
config.transformer.getTransformOptions = async (...args) => {
  const options = (await getTransformOptions?.(...args)) ?? {};
  return { ...options, transform: { ...options.transform, inlineRequires } };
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
