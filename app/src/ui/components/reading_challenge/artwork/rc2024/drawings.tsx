/*
 * Binds each 2024 drawing to `RoundBadge` and collects the resulting components in a map, so that
 * a badge can be chosen by name. A name must be in lower case and match its key exactly, including
 * the hyphen in "write-up wizard", or the lookup gives `undefined`.
 */
import { RoundBadge, type RoundBadgeProps } from "../RoundBadge";
import {
  bookBoss,
  challengeCrusher,
  debutDarling,
  genreGenie,
  loyalListener,
  nobleNarrator,
  pagePusher,
  writeUpWizard,
} from "./data";

/**
 * `drawing` stands after the spread in this and the following components, so a prop of that name
 * from a caller can't replace it.
 */
export const BadgeBookBoss2024 = (props: RoundBadgeProps) => <RoundBadge {...props} drawing={bookBoss} />;
export const BadgeGenreGenie2024 = (props: RoundBadgeProps) => <RoundBadge {...props} drawing={genreGenie} />;
export const BadgePagePusher2024 = (props: RoundBadgeProps) => <RoundBadge {...props} drawing={pagePusher} />;
export const BadgeDebutDarling2024 = (props: RoundBadgeProps) => (
  <RoundBadge {...props} drawing={debutDarling} />
);
export const BadgeLoyalListener2024 = (props: RoundBadgeProps) => (
  <RoundBadge {...props} drawing={loyalListener} />
);
export const BadgeWriteUpWizard2024 = (props: RoundBadgeProps) => (
  <RoundBadge {...props} drawing={writeUpWizard} />
);
export const BadgeNobleNarrator2024 = (props: RoundBadgeProps) => (
  <RoundBadge {...props} drawing={nobleNarrator} />
);
export const BadgeChallengeCrusher2024 = (props: RoundBadgeProps) => (
  <RoundBadge {...props} drawing={challengeCrusher} />
);

/** By the badge's name in lower case. */
export const drawings = new Map([
  ["book boss", BadgeBookBoss2024],
  ["genre genie", BadgeGenreGenie2024],
  ["page pusher", BadgePagePusher2024],
  ["debut darling", BadgeDebutDarling2024],
  ["loyal listener", BadgeLoyalListener2024],
  ["write-up wizard", BadgeWriteUpWizard2024],
  ["noble narrator", BadgeNobleNarrator2024],
  ["challenge crusher", BadgeChallengeCrusher2024],
]);
