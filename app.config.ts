import type { ExpoConfig } from "expo/config";
import { AndroidConfig, withAppDelegate, withMainActivity, withMainApplication } from "expo/config-plugins";
import base from "./app.json";

/** The name under which app/index.ts registers the root; the generated phone projects ask for "main". */
const componentName = "readvane";

const replaced = (source: string, old: string, text: string) => {
  const result = source.replace(old, text);
  if (result === source) throw new Error(`The phone project no longer holds ${old}`);
  return result;
};

const iosDelegate = "class AppDelegate: ExpoAppDelegate, ExpoReactNativeFactoryProvider {";

const withComponentName = (config: ExpoConfig): ExpoConfig => {
  const forAndroid = withMainActivity(config, (mod) => {
    mod.modResults.contents = replaced(mod.modResults.contents, '"main"', `"${componentName}"`);
    return mod;
  });
  return withAppDelegate(forAndroid, (mod) => {
    const named = `${iosDelegate}\n  let reactNativeFactoryModuleName = "${componentName}"`;
    mod.modResults.contents = replaced(mod.modResults.contents, iosDelegate, named);
    return mod;
  });
};

/** Changes one place of a Kotlin file, with what it needs to import. */
const changedKotlin = (source: string, old: string, text: string, imports: string[]) =>
  AndroidConfig.CodeMod.addImports(replaced(source, old, text), imports, false);

/**
 * Lets Android send 20 requests at a time to one host. It would send five, and a member's start, which needs over 30,
 * would take three times as long. This replaces React Native's clients, so the new ones need a cache too. They share
 * one: two in the same folder would damage each other's files.
 */
const withManyRequests = (config: ExpoConfig): ExpoConfig =>
  withMainApplication(config, (mod) => {
    const start = "super.onCreate()";
    const withClients = `${start}
    val httpCache = Cache(cacheDir.resolve("http-cache"), 50L * 1024 * 1024)
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .dispatcher(Dispatcher().apply { maxRequestsPerHost = 20 })
        .cache(httpCache)
        .build()
    }`;
    mod.modResults.contents = changedKotlin(mod.modResults.contents, start, withClients, [
      "okhttp3.Dispatcher",
      "okhttp3.Cache",
      "com.facebook.react.modules.network.OkHttpClientProvider",
    ]);
    return mod;
  });

/**
 * Once Android has ended the app in the background, it starts the activity with its first link again, which may be days
 * old. A new link comes right after that, before JavaScript runs, and React Native would drop it. The app icon's intent
 * has no link, and must not replace one that still waits.
 */
const withNewestLink = (config: ExpoConfig): ExpoConfig =>
  withMainActivity(config, (mod) => {
    const start = "super.onCreate(null)\n  }\n";
    const withLinks = `val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) setIntent(Intent())
    ${start}
  override fun onNewIntent(intent: Intent) {
    super.onNewIntent(intent)
    if (intent.data != null) setIntent(intent)
  }
`;
    mod.modResults.contents = changedKotlin(mod.modResults.contents, start, withLinks, [
      "android.content.Intent",
    ]);
    return mod;
  });

export default (): ExpoConfig => {
  const config: ExpoConfig = {
    ...(base.expo as ExpoConfig),
    // The build settings, which app/src/settings.ts reads.
    extra: {
      APP_API_HOST: process.env.APP_API_HOST,
      EVENT_LOG_ADDRESS: process.env.EVENT_LOG_ADDRESS,
      IGNORE_LOGS: process.env.IGNORE_LOGS,
      CLUB_WEBSITE_PATH: process.env.CLUB_WEBSITE_PATH,
      DEVELOPMENT_HOSTS_URL: process.env.DEVELOPMENT_HOSTS_URL,
      STATIC_ASSET_HOST: process.env.STATIC_ASSET_HOST,
      FILE_HOST: process.env.FILE_HOST,
    },
  };
  return withNewestLink(withManyRequests(withComponentName(config)));
};
