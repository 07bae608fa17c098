/*
 * Serves the literary magazine's screens, its subscription and its renewal. The two local helpers
 * add the common path and version prefix to each request. Carousel and product page answers are
 * also passed through the reactify functions before callers get them, and a few calls are wrapped
 * in logged, which notes a failure and passes it on.
 */
import { apiClient } from "@/api/apiClient";
import { pathSegment, queryValue } from "@/api/encode";
import { logger } from "@/services/logger";
import type {
  Account,
  Cycle,
  LitMagCarouselCard,
  LitMagPdp,
  LitMagPdpOfferBannerData,
  LitMagUpsellConfData,
  LitMagUpsellScreenData,
  Pdp,
} from "@/types";
import { reactifyLitMagFields, reactifyTextImageCardFields } from "@/ui/elements/text/reactify";

const get = <T>(path: string) => apiClient.get<T>(`lit-mag/${path}`, "v2/rdvn/");
const post = <T>(path: string, body?: unknown) => apiClient.post<T>(`lit-mag/${path}`, body, "v2/rdvn/");

/**
 * Takes a function instead of a promise, so that an error thrown while the request is being built
 * is logged too. The same error is rethrown, and callers still have to handle it.
 */
const logged = async <T>(operation: string, action: () => Promise<T>) => {
  try {
    return await action();
  } catch (error) {
    logger.info(`logged- Error ${operation}: ${(error as Error).message}`);
    throw error;
  }
};

export const litMagApi = {
  getLitMagAllBooksCarousel: async () =>
    reactifyTextImageCardFields(await get<LitMagCarouselCard[]>("carousel?parsed=true")),
  getLitMagPdp: async (id: number | string) =>
    reactifyLitMagFields(await get<LitMagPdp>(`${pathSegment(id)}?parsed=true`)),
  /** The current issue, with its coupon prices. */
  getUpsell: () => get<Pdp>("upsell"),
  litmagSubscribe: () => logged("litmagSubscribe", () => post<Account>("subscribe")),
  /** Renews the magazine after a card failure. */
  litmagCCFailRenew: (body: unknown) => post<Account>("rejoin", body),
  getLitMagUpsellScreenData: () => get<LitMagUpsellScreenData>("upsell-data"),
  getLitMagUpsellConfData: () => get<LitMagUpsellConfData>("upsell-confirmation"),
  // Without an intro offer the parameter is left out altogether; "false" is not sent.
  getLitMagSubFinePrint: ({ isIntroOffer }: { isIntroOffer?: boolean }) =>
    logged("getLitMagSubFinePrint", () =>
      get<string>(`finePrint${isIntroOffer ? "?isIntroOffer=true" : ""}`),
    ),
  /** Formatted by the server with the date mask. */
  getLitMagRenewalDate: ({
    overrideIssues = false,
    dateOpt = "UTC:mmmm dd, yyyy",
  }: {
    overrideIssues?: boolean;
    /**
     * The mask contains a colon, spaces and a comma, so it is encoded: the default is sent as
     * "UTC%3Ammmm%20dd%2C%20yyyy".
     */
    dateOpt?: string;
  }) =>
    logged("getLitMagRenewalDate", () =>
      get<string>(`lit-mag-renewal-date?dateOpt=${queryValue(dateOpt)}&overrideIssues=${overrideIssues}`),
    ),
  getFinalLitMagShipmentCycle: () =>
    logged("getFinalLitMagShipmentCycle", () => get<Cycle>("getFinalLitMagShipmentCycle")),
  getLitMagPdpOfferBannerData: () => get<LitMagPdpOfferBannerData | null>("pdpOfferBanner"),
};
