/*
 * Offers the box icon as a 40-point button that dims slightly while pressed. It draws nothing
 * without an account or while the account can still join, and otherwise leads to the box preview.
 */
import { Pressable, StyleSheet } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import type { ConnectionStatus } from "@/types";
import { BoxNavIcon } from "./BoxNavIcon";

type BoxNavProps = { connectionStatus?: ConnectionStatus; disabled?: boolean };

/** The box button of the page frames; visitors and prospects have no box. */
export const BoxNav = ({ connectionStatus, disabled = false }: BoxNavProps) => {
  const { account, canJoin } = useAccount();
  const { navigate } = useAppNavigation();
  if (!account || canJoin) return null;

  const openBox = () => {
    // A missing status counts as connected; a given one must have a truthy isConnected, or the
    // press does nothing.
    if (connectionStatus && !connectionStatus.isConnected) return;
    navigate("boxPreview");
  };
  // The hitSlop of 2 on each side widens the 40-point button to a 44-point target.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Your box"
      disabled={disabled}
      hitSlop={2}
      onPress={openBox}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <BoxNavIcon disabled={disabled} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: { width: 40, height: 40, flexDirection: "row", alignItems: "center", justifyContent: "center" },
  pressed: { opacity: 0.98 },
});
