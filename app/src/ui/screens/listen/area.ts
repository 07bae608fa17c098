/** The listening screens, one file of their own in the browser. Nothing else of this folder is imported from outside. */
export { AudioBooks } from "./AudioBooks";
export { AudioBooksListenComponent } from "./AudioBooksListenComponent";
export { Listen } from "./landing/Listen";
export { PodcastDetails } from "./podcasts/PodcastDetails";
export { PodcastsListenScreen } from "./podcasts/PodcastsListenScreen";
export { TourlarkComponent } from "./podcasts/TourlarkComponent";
export { TourlarkDetails } from "./podcasts/TourlarkDetails";
