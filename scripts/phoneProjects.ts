import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { quietBuild, run } from "./processes";

const android = "android/app/src/main";
const manifest = `${android}/AndroidManifest.xml`;
const activity = `${android}/java/com/readvane/app/MainActivity.kt`;
const plist = "ios/Readvane/Info.plist";

/**
 * What the generated projects must contain. Otherwise the app wouldn't start (or only slowly), stay in light mode, colour
 * the status bar, open from links or play in the background.
 */
const wanted: [file: string, text: string][] = [
  [activity, 'getMainComponentName(): String = "readvane"'],
  [activity, "setIntent(Intent())"],
  [activity, "override fun onNewIntent"],
  [`${android}/java/com/readvane/app/MainApplication.kt`, "maxRequestsPerHost = 20"],
  // Otherwise Android mirrors the app on phones in Arabic or Hebrew, and the box can't be shipped.
  [manifest, 'android:supportsRtl="false"'],
  [manifest, 'android:scheme="darire"'],
  [manifest, 'android:scheme="https" android:host="links.readvane.example"'],
  [manifest, 'android:foregroundServiceType="mediaPlayback"'],
  ["ios/Readvane/AppDelegate.swift", 'reactNativeFactoryModuleName = "readvane"'],
  ["ios/Readvane/Readvane.entitlements", "applinks:links.readvane.example"],
  [plist, "<key>CFBundleURLSchemes</key><array><string>darire</string>"],
  [
    `${android}/res/values/strings.xml`,
    'name="expo_system_ui_user_interface_style" translatable="false">light<',
  ],
  [plist, "<key>UIUserInterfaceStyle</key><string>Light</string>"],
  // Otherwise the status bar's text stays black on iPhones, on pages with a blue header too.
  [plist, "<key>UIViewControllerBasedStatusBarAppearance</key><false/>"],
  [`${android}/res/values/styles.xml`, '"windowSplashScreenAnimatedIcon">@drawable/splashscreen_logo<'],
  ["ios/Readvane/Images.xcassets/SplashScreenLogo.imageset/Contents.json", "image@3x.png"],
  [plist, "<key>UIBackgroundModes</key><array><string>audio</string>"],
];

/** The only permissions that the app may request on Android. On iPhones it requests none. */
const permissions = [
  "FOREGROUND_SERVICE",
  "FOREGROUND_SERVICE_MEDIA_PLAYBACK",
  "INTERNET",
  "MODIFY_AUDIO_SETTINGS",
];

const findFaults = (read: (file: string) => string) => {
  const missing = wanted.filter(([file, text]) => !read(file).replace(/>\s+</g, "><").includes(text));
  const asked = [...read(manifest).matchAll(/<uses-permission [^>]*permission\.(\w+)"[^>]*>/g)]
    .filter(([line, name = ""]) => !line.includes('tools:node="remove"') && !permissions.includes(name))
    .map(([, name]) => `${manifest} asks for ${name}`);
  const explained = [...read(plist).matchAll(/\w+UsageDescription/g)].map(([name]) => `${plist} has ${name}`);
  return [...missing.map(([file, text]) => `${file} lacks ${text}`), ...asked, ...explained];
};

/** Generates the iOS and the Android project in a temporary folder, and checks them. */
export const checkPhoneProjects = async () => {
  const folder = mkdtempSync(join(tmpdir(), "readvane-projects-"));
  for (const file of ["app.json", "app.config.ts", "package.json"]) cpSync(file, join(folder, file));
  for (const link of ["app", "node_modules"]) symlinkSync(resolve(link), join(folder, link), "junction");
  const made = await run("expo", ["prebuild", "--no-install"], { env: quietBuild, cwd: folder });
  // Expo only warns of a setting that has no effect because its package is missing.
  const isWhole = made.ok && !/^»/m.test(made.output);
  const faults = isWhole ? findFaults((file) => readFileSync(join(folder, file), "utf8")) : [made.output];
  rmSync(folder, { recursive: true });
  return { ok: !faults.length, output: faults.join("\n") };
};
