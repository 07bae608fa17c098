/*
 * Draws a coloured strip with a centred logo and, unless the caller turns it off, a log-out link
 * on the left. Pressing the link only sets a flag through the account context, and does nothing
 * where there is no such context.
 */
import { useContext } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { useAccount } from "@/providers/AccountProvider";
import { LogoVnq } from "@/ui/elements/shared/LogoVnq";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { Link } from "./Link";
import { PageStatusBar } from "./PageStatusBar";

/** Tops the account notice in place of the app header. */
export const NonMemberHeader = ({ showLogOut = true }: { showLogOut?: boolean }) => {
  const setLogout = useAccount()?.setLogout;
  // Reads the context itself, because `useSafeAreaInsets` throws without a provider; here the
  // padding just becomes 0.
  const statusBarHeight = useContext(SafeAreaInsetsContext)?.top ?? 0;

  return (
    <View style={[look.strip, { paddingTop: statusBarHeight }]}>
      <PageStatusBar onDark />
      <View style={look.bar}>
        <View style={look.side}>
          {showLogOut && (
            <Link knockout size={12} onPress={() => setLogout?.(true)}>
              Log out
            </Link>
          )}
        </View>
        <View style={look.middle}>
          <LogoVnq knockout />
        </View>
        <View style={look.side} />
      </View>
    </View>
  );
};

/**
 * Both sides are 60 wide, also when they are empty. That keeps the logo centred with or without
 * the link.
 */
const look = StyleSheet.create({
  strip: { backgroundColor: ColorPalette.primary5 },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 60,
    paddingLeft: 10,
    paddingRight: 10,
  },
  side: { width: 60 },
  middle: { flex: 1, alignItems: "center" },
});
