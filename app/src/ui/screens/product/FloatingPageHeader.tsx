import { useAccount } from "@/providers/AccountProvider";
import type { PdpRouteParams } from "@/types";
import { useFloatingAppHeader } from "@/ui/elements/navigation/useFloatingAppHeader";

type FloatingPageHeaderProps = { title?: string; params?: PdpRouteParams };

/** Sets the header of its screen. A component, not a hook, so that a page in another screen's modal can omit it. */
export const FloatingPageHeader = ({ title, params }: FloatingPageHeaderProps) => {
  const isSignedIn = Boolean(useAccount()?.account?.id);
  useFloatingAppHeader({ title, hidden: !isSignedIn, dependency: params?.refreshToken });
  return null;
};
