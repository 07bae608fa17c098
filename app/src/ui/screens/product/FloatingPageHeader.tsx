import { useAccount } from "@/providers/AccountProvider";
import type { PdpRouteParams } from "@/types";
import { useFloatingAppHeader } from "@/ui/elements/navigation/useFloatingAppHeader";

type FloatingPageHeaderProps = { title?: string; params?: PdpRouteParams };

/** A component, so that a page can leave it out while another screen shows that page in a modal. */
export const FloatingPageHeader = ({ title, params }: FloatingPageHeaderProps) => {
  const isSignedIn = Boolean(useAccount()?.account?.id);
  useFloatingAppHeader({ title, hidden: !isSignedIn, dependency: params?.refreshToken });
  return null;
};
