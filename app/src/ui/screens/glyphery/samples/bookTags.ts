/*
 * Builds sample badges from one template, so an entry states just what differs from it.
 */
import type { Badge } from "@/types";

/**
 * `rest` is spread last and overrides the defaults. "Yrvn Finalist" keeps position 3 and has
 * "yrvnFinalist" as type and value; "Debut" moves to position 6 and changes its value, but keeps
 * the type "debut".
 */
const tag = (displayName: string, name: string, rest: Partial<Badge> = {}): Badge => ({
  displayName,
  name,
  position: 3,
  tooltip: { nodeType: "span", children: [{ nodeType: "TEXT", text: "Placeholder tool tip copy!" }] },
  type: name,
  value: name,
  ...rest,
});

/** A badge for each kind of tag. */
export const BOOKTAG_DATA = {
  debut: tag("Debut", "debut", { position: 6, value: "Debut" }),
  exclusive: tag("Early Release", "earlyRelease", { position: 7, type: "exclusive", value: "Early Release" }),
  repeatAuthor: tag("Repeat author", "repeatAuthor"),
  threepeatAuthor: tag("3peat author", "3peatAuthor", { type: "threepeatAuthor", value: "3peat Author" }),
  fourpeatAuthor: tag("4peat author", "fourpeatAuthor", { value: "4peat Author" }),
  yrvnFinalist: tag("Yrvn Finalist", "yrvnFinalist"),
  yrvn: tag("Yrvn of the Year", "yrvn"),
  missed: tag("Yearly Look Back", "yearlyLookBack"),
  performedByAuthor: tag("Performed by author", "performedByAuthor"),
};
