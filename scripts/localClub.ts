import "../club/main";

const club = `http://localhost:${process.env.PORT || 4000}/`;

/** Points an app that another server hands out at the local club. */
export const localClub = {
  EXPO_NO_TELEMETRY: "1",
  EXPO_OFFLINE: "1",
  APP_API_HOST: club,
  STATIC_ASSET_HOST: `${club}static/`,
  FILE_HOST: `${club}static/`,
};
