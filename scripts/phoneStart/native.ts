import type { createViews } from "./views";

/** What a phone has for the app, below all JavaScript. */
export interface Native {
  platform: string;
  views: ReturnType<typeof createViews>;
  /** The settings of this build, as app.config.ts hands them over. */
  buildSettings: Record<string, string>;
  hasModule: (name: string) => boolean;
  /** The network. */
  ask: (address: string, request: RequestInit) => Promise<Response>;
  /** What is kept from run to run, in the keychain and beside it. */
  secrets: Map<string, string>;
  texts: Map<string, string>;
  report: (error: unknown) => void;
}
