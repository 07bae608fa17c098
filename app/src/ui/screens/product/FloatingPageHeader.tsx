import { useAccount } from "@/providers/AccountProvider";
import type { PdpRouteParams } from "@/types";
import { useFloatingAppHeader } from "@/ui/elements/navigation/useFloatingAppHeader";

type FloatingPageHeaderProps = { title?: string; params?: PdpRouteParams };

/**
 * Sets up the screen's header. A tap on another book replaces the route's parameters, those of the header among
 * them, so it is set up again for each book.
 */
export const FloatingPageHeader = ({ title, params }: FloatingPageHeaderProps) => {
  const isSignedIn = Boolean(useAccount()?.account?.id);
  useFloatingAppHeader({
    title,
    hidden: !isSignedIn,
    dependency: `${params?.itemId}|${params?.refreshToken ?? ""}`,
  });
  return null;
};
