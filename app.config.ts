import type { ExpoConfig } from "expo/config";
import base from "./app.json";

/** The build settings reach the app as `extra`; app/src/settings.ts reads them. */
export default (): ExpoConfig => ({
  ...(base.expo as ExpoConfig),
  extra: {
    APP_API_HOST: process.env.APP_API_HOST,
    IGNORE_LOGS: process.env.IGNORE_LOGS,
    DEVELOPMENT_HOSTS_URL: process.env.DEVELOPMENT_HOSTS_URL,
    STATIC_ASSET_HOST: process.env.STATIC_ASSET_HOST,
  },
});
