import * as WebBrowser from "expo-web-browser";
import { Linking, Platform } from "react-native";
import { overLayers } from "@/platform/overlay/systemPage";
import type { Browser } from "./types";

export type { Browser, SignInResult } from "./types";

export const browser: Browser = {
  open: async (url) => {
    await overLayers(() => WebBrowser.openBrowserAsync(url));
  },
  dismiss: () => {
    // On Android the page is a tab of the system's browser, which only the member closes.
    if (Platform.OS !== "ios") return;
    WebBrowser.dismissAuthSession();
    Promise.resolve(WebBrowser.dismissBrowser()).catch(() => {});
  },
  signIn: async (url, returnUrl, { closeButton } = {}) => {
    // No page returns to the app, so iOS gets no return address: it refuses to open a page if it can't parse that.
    const returnTo = Platform.OS === "ios" ? null : returnUrl;
    const { type } = await overLayers(() =>
      WebBrowser.openAuthSessionAsync(url, returnTo, { dismissButtonStyle: closeButton }),
    );
    return type === "success" || type === "cancel" ? type : "dismiss";
  },
  canOpenOutside: (url) => Linking.canOpenURL(url),
  openOutside: async (url) => {
    await Linking.openURL(url);
  },
};
