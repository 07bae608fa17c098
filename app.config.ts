import type { ExpoConfig } from "expo/config";
import { withAppDelegate, withMainActivity } from "expo/config-plugins";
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

/** The build settings reach the app as `extra`; app/src/settings.ts reads them. */
export default (): ExpoConfig =>
  withComponentName({
    ...(base.expo as ExpoConfig),
    extra: {
      APP_API_HOST: process.env.APP_API_HOST,
      EVENT_LOG_ADDRESS: process.env.EVENT_LOG_ADDRESS,
      IGNORE_LOGS: process.env.IGNORE_LOGS,
      CLUB_WEBSITE_PATH: process.env.CLUB_WEBSITE_PATH,
      DEVELOPMENT_HOSTS_URL: process.env.DEVELOPMENT_HOSTS_URL,
      STATIC_ASSET_HOST: process.env.STATIC_ASSET_HOST,
      FILE_HOST: process.env.FILE_HOST,
    },
  });
