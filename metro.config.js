const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// In a browser nothing draws with Reanimated: the gesture handler only looks whether it is there, and would pull a
// third of the bundle in with it.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === "web" && name === "react-native-reanimated"
    ? { type: "empty" }
    : context.resolveRequest(context, name, platform);

module.exports = config;
