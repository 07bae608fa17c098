export interface FBAnalyticsBridge {
  logEvent: (eventName: string) => Promise<void>;
  /** Asks the member for the app-tracking permission. */
  requestTrackingPermission: () => Promise<unknown>;
}

export interface NotificationBridge {
  setUserEmail?: (email: string) => void;
  trackEvent?: (eventName: string, properties: Record<string, unknown>) => void;
  clearNotifications: () => Promise<void>;
  /** Asks the member for the push-notification permission; ends when the member has answered. */
  turnOnNotifications: () => Promise<unknown>;
}

export interface Klaviyo {
  setEmailForKlaviyo: (email: string) => void;
}

export interface CardDetails {
  number: string;
  /** "1" to "12" */
  expirationMonth: string;
  /** four digits */
  expirationYear: string;
  postalCode: string;
  cvv: string;
}

export interface BraintreeBridge {
  /** Turns a card into a one-time token; the club never sees the card itself. */
  submit: (request: { clientToken: string; paymentInfo: CardDetails }) => Promise<{ nonce: string }>;
}
