/** "cancel" and "dismiss": the member closed the browser. */
export type SignInResult = "success" | "cancel" | "dismiss";

export interface Browser {
  /** Opens a page in the in-app browser and ends when the member closes it. */
  open: (url: string) => Promise<void>;
  /** Closes the in-app browser, if it is open. */
  dismiss: () => void;
  /** The browser sign-in flow: opens `url` and ends when the page returns to `returnUrl` or is closed. */
  signIn: (url: string, returnUrl: string, options?: { closeButton?: "done" }) => Promise<SignInResult>;
  /** Whether the system has an app for the address. */
  canOpenOutside: (url: string) => Promise<boolean>;
  /** Hands the address to the system: a page, "mailto:", "tel:" or another app's link. */
  openOutside: (url: string) => Promise<void>;
}
