import type { createViews } from "./views";

/** The native side of a phone, as far as the app's first pages need it. */
export interface Native {
  platform: string;
  views: ReturnType<typeof createViews>;
  /** The settings of this build, as app.config.ts passes them to the app. */
  buildSettings: Record<string, string>;
  hasModule: (name: string) => boolean;
  /** The network. */
  ask: (address: string, request: RequestInit) => Promise<Response>;
  /** What the app stores: `secrets` in the keychain, `texts` outside of it. */
  secrets: Map<string, string>;
  texts: Map<string, string>;
  report: (error: unknown) => void;
}
