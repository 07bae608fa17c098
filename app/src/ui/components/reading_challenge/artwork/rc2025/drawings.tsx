/*
 * Binds each 2025 drawing to `FilledBadge` and collects the components in a map, so that a badge
 * can be chosen by name. The keys come from `BadgeNames`, so a renamed badge keeps its drawing as
 * long as both sides use that table. A new badge needs its drawing, a component here and an entry
 * in the map.
 */
import { BadgeNames } from "../../rc2025/badgeTables";
import { FilledBadge, type FilledBadgeProps } from "../FilledBadge";
import {
  allEars,
  bookBoss,
  debutDarling,
  horsesMouth,
  hotTaker,
  longHauler,
  omnivoreader,
  pagePulverizer,
} from "./data";

/**
 * As `drawing` follows the spread here and below, callers can't override it through the props.
 */
export const BadgeBookBoss2025 = (props: FilledBadgeProps) => <FilledBadge {...props} drawing={bookBoss} />;
export const BadgeAllEars2025 = (props: FilledBadgeProps) => <FilledBadge {...props} drawing={allEars} />;
export const BadgeDebutDarling2025 = (props: FilledBadgeProps) => (
  <FilledBadge {...props} drawing={debutDarling} />
);
export const BadgeHorsesMouth2025 = (props: FilledBadgeProps) => (
  <FilledBadge {...props} drawing={horsesMouth} />
);
export const BadgeHotTaker2025 = (props: FilledBadgeProps) => <FilledBadge {...props} drawing={hotTaker} />;
export const BadgeLongHauler2025 = (props: FilledBadgeProps) => (
  <FilledBadge {...props} drawing={longHauler} />
);
export const BadgeOmnivoreader2025 = (props: FilledBadgeProps) => (
  <FilledBadge {...props} drawing={omnivoreader} />
);
export const BadgePagePulverizer2025 = (props: FilledBadgeProps) => (
  <FilledBadge {...props} drawing={pagePulverizer} />
);

/**
 * The keys are typed as plain strings, so any name can be looked up. One that isn't listed gives
 * `undefined`.
 */
export const drawings = new Map<string, typeof BadgeBookBoss2025>([
  [BadgeNames.BookBoss, BadgeBookBoss2025],
  [BadgeNames.AllEars, BadgeAllEars2025],
  [BadgeNames.DebutDarling, BadgeDebutDarling2025],
  [BadgeNames.HorsesMouth, BadgeHorsesMouth2025],
  [BadgeNames.HotTaker, BadgeHotTaker2025],
  [BadgeNames.LongHauler, BadgeLongHauler2025],
  [BadgeNames.Omnivoreader, BadgeOmnivoreader2025],
  [BadgeNames.PagePulverizer, BadgePagePulverizer2025],
]);
