/*
 * Turns each drawing into a component by binding it to `RoundBadge`, and lists the components by
 * badge name. A new badge needs both a component and an entry in the map.
 */
import { type PastBadgeProps, RoundBadge } from "../RoundBadge";
import { bookBoss } from "./bookBoss";
import { debutDarling } from "./debutDarling";
import { genreGenie } from "./genreGenie";
import { pagePusher } from "./pagePusher";
import { shelfSlayer } from "./shelfSlayer";

/**
 * These are created once at module level, so a badge keeps its identity between renders and isn't
 * mounted anew while its progress is animated.
 */
export const BadgeBookBoss = (props: PastBadgeProps) => <RoundBadge {...props} drawing={bookBoss} />;
export const BadgeGenreGenie = (props: PastBadgeProps) => <RoundBadge {...props} drawing={genreGenie} />;
export const BadgePagePusher = (props: PastBadgeProps) => <RoundBadge {...props} drawing={pagePusher} />;
export const BadgeShelfSlayer = (props: PastBadgeProps) => <RoundBadge {...props} drawing={shelfSlayer} />;
export const BadgeDebutDarling = (props: PastBadgeProps) => <RoundBadge {...props} drawing={debutDarling} />;

/** By the badge's name in lower case. */
export const drawings = new Map([
  ["book boss", BadgeBookBoss],
  ["genre genie", BadgeGenreGenie],
  ["page pusher", BadgePagePusher],
  ["shelf slayer", BadgeShelfSlayer],
  ["debut darling", BadgeDebutDarling],
]);
