/*
 * Puts a status bar for the number of shipped boxes into an `IconItem`, below a heading that is
 * left out when `hed` is empty; a missing count is shown as 0.
 */
import { RelationshipStatusBar } from "@/ui/components/loyalty/RelationshipStatusBar";
import { H5 } from "@/ui/elements/text";
import { IconItem, type IconItemProps } from "./IconItem";

type IconRelationshipStatusBarLinkProps = IconItemProps & { hed?: string; boxesShipped?: number };

export const IconRelationshipStatusBarLink = ({
  hed,
  boxesShipped = 0,
  ...item
}: IconRelationshipStatusBarLinkProps) => (
  <IconItem {...item}>
    {hed ? (
      <H5 accessibilityRole="header" bottom={8}>
        {hed}
      </H5>
    ) : null}
    <RelationshipStatusBar boxesShipped={boxesShipped} />
  </IconItem>
);
