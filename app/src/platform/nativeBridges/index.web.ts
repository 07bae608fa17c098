/*
 * Gives browsers the same four exports as phones: three are undefined, and cards are turned into
 * tokens by `localTokenizer`.
 */
import { localTokenizer } from "./localTokenizer";
import type * as Bridge from "./types";

export type { CardDetails } from "./types";

export const FBAnalyticsBridge: Bridge.FBAnalyticsBridge | undefined = undefined;
export const NotificationBridge: Bridge.NotificationBridge | undefined = undefined;
export const Klaviyo: Bridge.Klaviyo | undefined = undefined;
export const BraintreeBridge: Bridge.BraintreeBridge = localTokenizer;
