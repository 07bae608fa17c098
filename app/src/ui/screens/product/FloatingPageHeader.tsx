import { useAccount } from "@/providers/AccountProvider";
import type { PdpRouteParams } from "@/types";
import { useFloatingAppHeader } from "@/ui/elements/navigation/useFloatingAppHeader";

type FloatingPageHeaderProps = { title?: string; params?: PdpRouteParams };

/** A component, as the page has no header of its own while another screen shows it in a modal. */
export const FloatingPageHeader = ({ title, params }: FloatingPageHeaderProps) => {
  const isSignedIn = Boolean(useAccount()?.account?.id);
  useFloatingAppHeader({ title, hidden: !isSignedIn, dependency: params?.refreshToken });
  return null;
};
