import { jest } from "@jest/globals";
import { Platform } from "react-native";

jest.mock("react-native/Libraries/AppState/AppState", () => require("./src/testing/phoneAppState"));
if (Platform.OS === "ios") {
  jest.mock("react-native/Libraries/Modal/Modal", () => require("./src/testing/PhoneModal"));
}
jest.mock("@react-native-async-storage/async-storage", () =>
  require("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);
// Of the next two packages only the native module is replaced.
jest.mock("@react-native-community/netinfo/lib/commonjs/internal/nativeInterface", () => ({
  __esModule: true,
  default: require("./src/testing/phoneNetwork").nativeNetInfo,
}));
jest.mock("../node_modules/expo-file-system/build/ExpoFileSystem", () => ({
  __esModule: true,
  default: require("./src/testing/phoneFiles").nativeFileSystem,
}));
jest.mock("react-native-zip-archive", () => ({ unzip: require("./src/testing/phoneFiles").unzip }));
jest.mock("react-native-keyboard-controller", () => require("./src/testing/fakeKeyboard"));
jest.mock("expo-secure-store", () => require("./src/testing/phoneSecureStore"));
jest.mock("expo-video", () => ({
  useVideoPlayer: require("./src/testing/phoneSound").useVideoPlayer,
  VideoView: () => null,
  VideoAirPlayButton: "VideoAirPlayButton",
}));
jest.mock("expo-battery", () => require("./src/testing/phoneBattery"));
jest.mock("expo-audio", () => require("./src/testing/phoneSound"));
// Nothing is reported: a test reads the events from `logEvent` and `analyticsService`, whose calls are cleared
// before each test.
jest.mock("@/services/analytics/analyticsService", () => {
  const event = () => jest.fn(async () => {});
  const logEvent = event();
  return {
    logEvent,
    analyticsService: {
      login: event(),
      logout: event(),
      addPaymentInfo: event(),
      addToCart: event(),
      beginCheckout: event(),
      purchase: event(),
      logEvent,
      trackScreenView: event(),
      getLastScreenView: jest.fn(),
    },
  };
});
// Badges are empty boxes, as they are before their drawings arrive: the browser's `import()` isn't there.
jest.mock("@/ui/components/reading_challenge/artwork/useArtwork", () => ({ useArtwork: () => undefined }));
// No test taps twice by accident, and its timer would outlast many of them.
jest.mock("@/ui/elements/shared/DoubleTapShield", () => ({
  DoubleTapShield: () => null,
  DOUBLE_TAP_MS: 500,
}));
