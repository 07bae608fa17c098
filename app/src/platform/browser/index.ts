import * as WebBrowser from "expo-web-browser";
import { Linking } from "react-native";
import type { Browser } from "./types";

export type { Browser, SignInResult } from "./types";

export const browser: Browser = {
  open: async (url) => {
    await WebBrowser.openBrowserAsync(url);
  },
  dismiss: () => {
    WebBrowser.dismissAuthSession();
    // Fails when no page is open.
    Promise.resolve(WebBrowser.dismissBrowser()).catch(() => {});
  },
  signIn: async (url, returnUrl, { closeButton } = {}) => {
    const { type } = await WebBrowser.openAuthSessionAsync(url, returnUrl, {
      dismissButtonStyle: closeButton,
    });
    return type === "success" || type === "cancel" ? type : "dismiss";
  },
  canOpenOutside: (url) => Linking.canOpenURL(url),
  openOutside: async (url) => {
    await Linking.openURL(url);
  },
};
