export interface PageHistoryOptions {
  canGoBack: () => boolean;
  goBack: () => void;
  openLink: (link: string) => void;
}

export interface PageHistory {
  /** The link that started the app, handed out once. */
  takeLaunchLink: () => Promise<string | undefined>;
  /** Leads the browser's back button through the app's own screens. */
  follow: (options: PageHistoryOptions) => { update: () => void; stop: () => void };
}
