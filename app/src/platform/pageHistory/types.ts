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
  /** The app has been closed. A phone may keep it running, and the next launch has a link of its own. */
  endLaunch: () => void;
  /** Leads the browser's back button through the app's own screens, and shows the address of the one in front. */
  follow: (options: PageHistoryOptions) => { update: () => void; stop: () => void };
}
