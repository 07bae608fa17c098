/*
 * Answers the app's lookups of React Native's native modules. Constants and functions are held in
 * two tables by module name, and the returned function joins the two for a module that the build
 * has. Stored texts live in `native.texts`, outside the modules, so they outlast any single
 * lookup.
 */
import type { Native } from "./native";
import { nativeObject } from "./nativeObject";

/**
 * The values agree with each other: at Android's base of 160 dpi, a scale of 3 gives 480.
 */
const size = { width: 390, height: 844, scale: 3, fontScale: 1, densityDpi: 480 };
const reactNativeVersion = { major: 0, minor: 88, patch: 2 };

/**
 * Only `PlatformConstants` depends on the platform; every name other than "ios" gets Android's
 * form, with a numeric `Version`.
 */
const constantsOf = (platform: string): Record<string, object> => ({
  DeviceInfo: {
    Dimensions: { window: size, screen: size, windowPhysicalPixels: size, screenPhysicalPixels: size },
  },
  PlatformConstants:
    platform === "ios"
      ? { reactNativeVersion, osVersion: "18.4", interfaceIdiom: "phone" }
      : { reactNativeVersion, Version: 35 },
  RNCSafeAreaContext: {
    initialWindowMetrics: {
      frame: { x: 0, y: 0, width: size.width, height: size.height },
      insets: { top: 59, left: 0, right: 0, bottom: 34 },
    },
  },
  SourceCode: { scriptURL: "file:///main.jsbundle" },
});

/** Reports reduced motion, screen readers and all other accessibility settings as off. */
const allOff = new Proxy({}, { get: () => (tell: (isOn: boolean) => void) => tell(false) });

/**
 * Node's callback order: the error first, here always null, then the value.
 */
type Tell<Value = void> = (error: null, value: Value) => void;

/**
 * These functions call `tell` before they return, and never with an error.
 */
const keptTexts = ({ texts }: Native) => ({
  getAllKeys: (tell: Tell<string[]>) => tell(null, [...texts.keys()]),
  // Keeps the order of `keys`, with null for an unknown one: if only "a" is stored, as "1", asking
  // for "a" and "b" gives [["a", "1"], ["b", null]].
  multiGet: (keys: string[], tell: Tell<unknown[]>) =>
    tell(
      null,
      keys.map((key) => [key, texts.get(key) ?? null]),
    ),
  multiSet: (pairs: [string, string][], tell: Tell) => {
    for (const [key, value] of pairs) texts.set(key, value);
    tell(null);
  },
  multiRemove: (keys: string[], tell: Tell) => {
    for (const key of keys) texts.delete(key);
    tell(null);
  },
});

/**
 * Null means that no link opened the app.
 */
const links = { getInitialURL: async () => null };

/** Returns the function that finds a native module by its name; null if the phone's build doesn't have it. */
export const createReactNativeModules = (native: Native) => {
  const constants = constantsOf(native.platform);
  const functions: Record<string, object> = {
    AccessibilityInfo: allOff,
    AccessibilityManager: allOff,
    IntentAndroid: links,
    LinkingManager: links,
    NativeDOMCxx: native.views.dom,
    NativeMicrotasksCxx: { queueMicrotask },
    RNCAsyncStorage: keptTexts(native),
    RNCNetInfo: { getCurrentState: async () => ({ type: "wifi", isConnected: true, details: {} }) },
  };
  return (name: string) => {
    // Null tells the caller that the module is absent, whereas an object would make it look
    // installed.
    if (!native.hasModule(name)) return null;
    // A module in neither table still gets an object: its `getConstants` returns {}, and its other
    // functions return undefined.
    return nativeObject({ getConstants: () => constants[name] ?? {}, ...functions[name] });
  };
};
