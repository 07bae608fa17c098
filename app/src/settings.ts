import Constants from "expo-constants";
import { Platform } from "react-native";

const build: Record<string, string | undefined> = Constants.expoConfig?.extra ?? {};
const pageOrigin =
  Platform.OS === "web" && typeof window !== "undefined" ? `${window.location?.origin}/` : "";

const staticAssetHost =
  build.STATIC_ASSET_HOST || (pageOrigin ? `${pageOrigin}static/` : "https://static.readvane.example/");

/**
 * Every host, key and address that differs between builds. In a browser the page's own origin serves the
 * API and the pictures too, so that cookies work and no cross-origin rules are needed.
 */
export const settings = {
  /** The built-in API base URL, ending in "/". */
  apiHost: pageOrigin || "https://api.readvane.example/",
  /** The API base URL that this build names in its place, if any. */
  buildApiHost: build.APP_API_HOST || "",
  /**
   * Where a development build sends its event log. Without it the log goes to the host that the club names, by https.
   */
  eventLogAddress: build.EVENT_LOG_ADDRESS || "",
  /** "true" silences the development log overlay. */
  ignoreLogs: build.IGNORE_LOGS === "true",
  /** Covers, artwork and icons, ending in "/". */
  staticAssetHost,
  /** Pictures of any size, "320/240", for samples of the design catalogue. */
  placeholderImageHost: `${staticAssetHost}placeholder/`,
  /** The second host of pictures, ending in "/". */
  fileHost: build.FILE_HOST || (pageOrigin ? `${pageOrigin}static/` : "https://files.readvane.example/"),
  /** The member website, ending in "/". */
  websiteHost: "https://www.readvane.example/",
  /**
   * The path, after the API host, under which a club on the developer's machine shows the website's pages itself. Empty
   * elsewhere.
   */
  clubWebsitePath: build.CLUB_WEBSITE_PATH || "",
  helpCenterUrl: "https://support.readvane.example/",
  /** Shown, and dialled, just so. */
  memberServicesPhone: "888-555-0142",
  appHelpEmail: "apphelp@readvane.example",
  /** For whoever gives five memberships or more. */
  giftingEmail: "gifting@readvane.example",
  /** Where a gift is redeemed in a browser. */
  giftPageUrl: "https://app.readvane.example/gift",
  /** The title of the club's first book, of 1926, after which the award's trophy is named. */
  firstSelection: "The Plumet Sisters",
  /** E-mail address and phone number that only BFF members see. */
  bffEmail: "bff@readvane.example",
  bffHotline: { digits: "18005550142", shown: "1-800-555-0142" },
  /** Only pages on these domains and their sub-domains get a signed-in hand-over. */
  clubDomains: ["readvane.example"],
  /** The host of the club's universal links, and the app's own scheme. */
  linkHost: "https://links.readvane.example/",
  linkScheme: "darire://",
  /** The app's own pages in the two stores. */
  storeListings: {
    ios: "itms-apps://apps.apple.com/app/id0000000000",
    android: "market://details?id=com.readvane.app",
  },
  /** Lists the API hosts of the development network. Empty in release builds, which hides the debug menu. */
  developmentHostsUrl: build.DEVELOPMENT_HOSTS_URL || "",
  /** The development machine as the emulator sees it, and the device itself. */
  localDevelopmentHosts: ["http://10.0.2.2:4000/", "http://localhost:4000/"],
  /** The parts of the promotion codes for the reading challenge's prizes. The club has the same ones. */
  prizeCodes: { prefix: "RC", tierMarks: { 1: "A", 2: "B" } },
  monitoring: {
    clientToken: "",
    applicationId: "",
    firstPartyHosts: ["api.readvane.example", "www.readvane.example"],
  },
};
