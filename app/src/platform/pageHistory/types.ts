export interface PageHistoryOptions {
  canGoBack: () => boolean;
  goBack: () => void;
  openLink: (link: string) => void;
  /** The path of the screen in front. */
  address: () => string;
}

export interface PageHistory {
  /** The link that started the app, handed out once. */
  takeLaunchLink: () => Promise<string | undefined>;
  /** Leads the browser's back button through the app's own screens, and shows the address of the one in front. */
  follow: (options: PageHistoryOptions) => { update: () => void; stop: () => void };
}
