/*
 * Shows the box icon as a header button for accounts that can no longer join, and opens the box
 * preview on a press unless the connection is known to be down.
 */
import { Pressable } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { BoxNavIcon } from "./BoxNavIcon";
import { headerButton } from "./headerButton";

type BoxButtonProps = {
  connectionStatus?: { isConnected?: boolean | null } | null;
  disabled?: boolean;
  darkMode?: boolean;
};

/** Opens the member's box; visitors and prospects have none. */
export const BoxButton = ({ connectionStatus, disabled = false, darkMode = false }: BoxButtonProps) => {
  const { account, canJoin } = useAccount();
  const { navigate } = useAppNavigation();
  if (!account || canJoin) return null;

  const openBox = () => {
    // No status at all lets the press through; a status whose isConnected is false, null or
    // undefined stops it.
    if (connectionStatus && !connectionStatus.isConnected) return;
    // AppHeaderNavigation reads hideBox from the route to leave this button out.
    navigate("boxPreview", { hideBox: true });
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Your box"
      disabled={disabled}
      onPress={openBox}
      style={headerButton}
    >
      <BoxNavIcon disabled={disabled} darkMode={darkMode} />
    </Pressable>
  );
};
