import { productAnalytics } from "@/platform/productAnalytics";
import { logger } from "@/services/logger";
import type { Account } from "@/types";
import { type AnalyticsBaseProperties, memberProperties, visitorProperties } from "./analyticsBaseProperties";
import { type EventProperties, trackFarpointEvent } from "./eventLog";

let baseProperties: AnalyticsBaseProperties | undefined;
let lastScreenView: string | undefined;

/** Where both name a property, product analytics gets the base value, and the event log the event's own. */
const send = async (eventName: string, properties: EventProperties = {}) => {
  if (!baseProperties) {
    const built = await visitorProperties();
    // A sign-in may have set the member's properties meanwhile. They stay.
    baseProperties ??= built;
  }
  const base = baseProperties;
  await productAnalytics.track(eventName, { ...properties, ...base });
  await trackFarpointEvent(eventName, properties, base);
};

const login = async (account?: Account | null) => {
  if (!account) {
    logger.info("TCL: login -> account");
    return;
  }
  try {
    baseProperties = await memberProperties(account);
    await send("login");
  } catch (e) {
    logger.info("TCL: analyticsService -> login -> e, account", e);
  }
};

const logout = async () => {
  try {
    // `send` has already read the member's properties. If they stayed, the next visitor's events would name this
    // member.
    const sent = send("logout");
    baseProperties = undefined;
    await sent;
  } catch (e) {
    logger.warn("TCL: logout -> e", e);
  }
};

const logged =
  <A extends unknown[]>(level: "info" | "warn", line: string, event: (...args: A) => Promise<void>) =>
  async (...args: A) => {
    try {
      await event(...args);
    } catch (e) {
      logger[level](line, e);
    }
  };

export const logEvent = logged(
  "info",
  "TCL: logEvent -> e, event, params",
  (eventName: string, properties: EventProperties = {}) => send(eventName, properties),
);

const trackScreenView = logged(
  "info",
  "TCL: trackScreenView -> e, screenName",
  async (
    screenName?: string,
    pdpTitle?: string | null,
    pdpId?: number | string | null,
    extra?: EventProperties,
  ) => {
    const name = screenName === "audioPdp" && pdpTitle ? `Screen View - ${pdpTitle}` : "Screen View";
    await productAnalytics.track(name, { lastScreenView, screenName, pdpTitle, pdpId, ...extra });
    lastScreenView = screenName;
  },
);

/** Everything that reports what the member does goes through here. None of these functions throws. */
export const analyticsService = {
  login,
  logout,
  addPaymentInfo: logged("warn", "TCL: addPaymentInfo -> e", () => send("add_payment_info")),
  addToCart: logged(
    "info",
    "TCL: addToCart-> e, product",
    (product: { id: number | string; title?: string }) =>
      send("add_to_cart", { quantity: 1, item_name: product.title, item_id: product.id }),
  ),
  beginCheckout: logged("warn", "TCL: beginCheckout -> e", () => send("begin_checkout")),
  purchase: logged("warn", "TCL: purchase -> e", (value: unknown, tax: unknown, transactionId: unknown) =>
    send("ecommerce_purchase", {
      value,
      tax,
      shipping: 0,
      transaction_id: transactionId,
      currency: "USD",
    }),
  ),
  logEvent,
  trackScreenView,
  getLastScreenView: () => lastScreenView,
};
