/*
 * Fills an `IconItem` with a left-aligned heading and subheading; the icon and link props pass
 * through unchanged.
 */
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { IconItem, type IconItemProps } from "./IconItem";

type IconTextLinkProps = IconItemProps & { hed?: string; dek?: string };

export const IconTextLink = ({ hed = "", dek = "", ...item }: IconTextLinkProps) => (
  <IconItem {...item}>
    <HeaderAndSubheader size="h5" align="left" hed={hed} dek={dek} />
  </IconItem>
);
