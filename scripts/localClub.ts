import { openClub } from "../club/open";
import { clubWebsitePath } from "./buildWeb";
import { run } from "./processes";

/**
 * Starts a local club, and runs the bundler until someone stops it. The app sends its requests to that club. With
 * `host`, this machine's IP address, the app may run on another device.
 */
export const runWithClub = async (bundler: string[], host?: string) => {
  await openClub({ isAppElsewhere: true, host });
  const club = `http://${host ?? "localhost"}:${process.env.PORT || 4000}/`;
  const env = {
    EXPO_NO_TELEMETRY: "1",
    EXPO_OFFLINE: "1",
    APP_API_HOST: club,
    CLUB_WEBSITE_PATH: clubWebsitePath,
    DEVELOPMENT_HOSTS_URL: `${club}_club/hosts`,
    EVENT_LOG_ADDRESS: `${club}_club/events`,
    STATIC_ASSET_HOST: `${club}static/`,
    FILE_HOST: `${club}static/`,
  };
  await run("expo", bundler, { env, show: true });
  process.exit();
};
