// The libraries below ship untranslated sources; everything else in node_modules runs as it is.
const translated = [
  "((jest-)?react-native|@react-native(-community)?|@react-native/.*)",
  "expo(nent)?|@expo(nent)?/.*|expo-.*|@expo-google-fonts/.*",
  "@react-navigation/.*|@react-native-.*",
  "dateformat|react-redux|redux|redux-thunk",
].join("|");

const project = (platform, testMatch) => ({
  displayName: platform,
  preset: `jest-expo/${platform}`,
  rootDir: __dirname,
  testMatch,
  clearMocks: true,
  // Else the drawer's animations ask for the phones' own half, which isn't there.
  resolver: "react-native-reanimated/jest/resolver",
  setupFiles: ["react-native-gesture-handler/jestSetup", "<rootDir>/app/jest.setup.ts"],
  setupFilesAfterEnv: ["<rootDir>/app/jest.setupAfterEnv.ts"],
  moduleNameMapper: {
    "^@/(.*)$": "<rootDir>/app/src/$1",
    "^react-native-worklets$": "<rootDir>/node_modules/react-native-worklets/src/mock",
  },
  transformIgnorePatterns: [
    `/node_modules/(?!(${translated})/?)`,
    "/node_modules/react-native-reanimated/plugin/",
  ],
});

module.exports = {
  projects: [
    // The browser takes the Android form of platform branches, so most tests run in that form.
    project("android", ["<rootDir>/app/**/*.test.{ts,tsx}", "!**/*.ios.test.*"]),
    project("ios", ["<rootDir>/app/**/*.ios.test.{ts,tsx}"]),
    {
      displayName: "club",
      rootDir: __dirname,
      testEnvironment: "node",
      testMatch: ["<rootDir>/club/**/*.test.ts"],
      moduleNameMapper: { "^@/(.*)$": "<rootDir>/app/src/$1" },
      transformIgnorePatterns: ["/node_modules/(?!dateformat/)"],
    },
  ],
};
