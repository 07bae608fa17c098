import { requireOptionalNativeModule } from "expo";
import { localTokenizer } from "./localTokenizer";
import type * as Bridge from "./types";

export type { CardDetails } from "./types";

/** The app's own native part. Each bridge is absent in a build without it, and callers skip the call then. */
export const FBAnalyticsBridge =
  requireOptionalNativeModule<Bridge.FBAnalyticsBridge>("FBAnalyticsBridge") ?? undefined;
export const NotificationBridge =
  requireOptionalNativeModule<Bridge.NotificationBridge>("NotificationBridge") ?? undefined;
export const Klaviyo = requireOptionalNativeModule<Bridge.Klaviyo>("Klaviyo") ?? undefined;
export const BraintreeBridge: Bridge.BraintreeBridge =
  requireOptionalNativeModule<Bridge.BraintreeBridge>("BraintreeBridge") ?? localTokenizer;
