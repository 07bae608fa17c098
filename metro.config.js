const { getConfig } = require("expo/config");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// The browser bundle holds the build settings; without them in its key, the cache would hand out old ones.
config.cacheVersion = JSON.stringify(
  getConfig(__dirname, { skipSDKVersionRequirement: true }).exp.extra ?? {},
);

// In a browser nothing draws with Reanimated: the gesture handler only looks whether it is there, and would pull a
// third of the bundle in with it.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === "web" && name === "react-native-reanimated"
    ? { type: "empty" }
    : context.resolveRequest(context, name, platform);

// Each module runs when it is first needed, so the first screen waits for nothing but its own.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
