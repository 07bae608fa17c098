const { getConfig } = require("expo/config");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// The browser bundle holds the build settings; without them in its key, the cache would hand out old ones.
config.cacheVersion = JSON.stringify(
  getConfig(__dirname, { skipSDKVersionRequirement: true }).exp.extra ?? {},
);

// The browser's fonts.
config.resolver.assetExts.push("woff2");

// The stack looks there for something that phones no longer have, and would bring the browser all of React Native.
const isNeedless = (context, name, platform) =>
  platform === "web" &&
  name === "../InteractionManager" &&
  context.originModulePath.includes("@react-navigation/stack");

config.resolver.resolveRequest = (context, name, platform) =>
  isNeedless(context, name, platform) ? { type: "empty" } : context.resolveRequest(context, name, platform);

// Each module runs when it is first needed, so the first screen waits for nothing but its own.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
