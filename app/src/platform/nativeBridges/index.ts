import { requireOptionalNativeModule } from "expo";
import { localTokenizer } from "./localTokenizer";
import type * as Bridge from "./types";

export type { CardDetails } from "./types";

/** The app's own native modules. In a build without them the first three are undefined, and callers skip the call. */
export const FBAnalyticsBridge =
  requireOptionalNativeModule<Bridge.FBAnalyticsBridge>("FBAnalyticsBridge") ?? undefined;
export const NotificationBridge =
  requireOptionalNativeModule<Bridge.NotificationBridge>("NotificationBridge") ?? undefined;
export const Klaviyo = requireOptionalNativeModule<Bridge.Klaviyo>("Klaviyo") ?? undefined;
export const BraintreeBridge: Bridge.BraintreeBridge =
  requireOptionalNativeModule<Bridge.BraintreeBridge>("BraintreeBridge") ?? localTokenizer;
