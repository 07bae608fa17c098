/*
 * Draws menu entries as one column of links and reports each tap before it leads on. The sections
 * passed in are flattened into a single list, so their limits don't show on screen. A row's link
 * and its optional pill share one handler, which logs first and then either navigates inside the
 * app or passes the address and the member's account to the web shop's service.
 */
import { StyleSheet, View } from "react-native";
import type { RouteName } from "@/navigation/routeNames";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { handleWebstoreLink } from "@/services/account/memberWebsite";
import { logEvent } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import { Link } from "@/ui/elements/navigation/Link";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { bageStyles, styles as tagStyles } from "@/ui/elements/product/BookTag";
import { Label3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type MenuEntry = {
  label?: string;
  isBold?: boolean;
  isHidden?: boolean;
  /** An event of the item's own, besides the standard one. */
  logClickData?: { eventName: string };
  /** What the standard event names in place of `routeName`. */
  reportedAs?: string;
  isNewestTRLK?: boolean;
};

/** One of the app's screens inside its stack, or an outside page with its full address. */
export type IconMenuNavItem = MenuEntry &
  (
    | { isExternal?: false; routeStack: RouteName; routeName: RouteName }
    | { isExternal: true; routeName: string }
  );

type Props = {
  data: { data: (IconMenuNavItem | null | undefined | false)[] }[];
  border?: "top" | "bottom";
};

export const IconMenuNav = ({ data, border }: Props) => {
  const { navigate } = useAppNavigation();
  const account = useAccount().account;
  // Callers can switch an entry off in place with `condition && item`, since false, null and
  // undefined are dropped here. An empty label counts as a missing one.
  const items = data
    .flatMap((section) => section.data)
    .filter((item) => !!item && !item.isHidden && !!item.label);

  // The item's own event goes out before the standard one, so one tap may log two. With
  // `routeName` "listenLanding" and `reportedAs` "listen" the standard event is
  // "clicked_hamburger_listen". For "swagShop" the name is fixed and `reportedAs` has no effect.
  const open = (item: IconMenuNavItem) => {
    const { routeName } = item;
    if (item.logClickData) logEvent(item.logClickData.eventName);
    logEvent(
      routeName === "swagShop"
        ? "click_swag_account_app"
        : `clicked_hamburger_${item.reportedAs ?? routeName}`,
    );
    // This check also narrows the type, as `routeStack` exists only on the app's own screens.
    // Nothing awaits the call, so a rejection has to be caught here.
    if (item.isExternal) {
      handleWebstoreLink(routeName, account).catch((e) => logger.warn("TCL: IconMenuNav -> e", e));
    } else {
      // The values are the texts "true" and "false", both truthy, so a screen has to compare the
      // text.
      const params = { scrollItUp: item.routeName === "yrvn" ? "true" : "false" } as const;
      navigate(item.routeStack, { screen: item.routeName, params });
    }
  };

  return (
    <View style={[styles.list, border === "top" && styles.top, border === "bottom" && styles.bottom]}>
      {items.map(
        (item, i) =>
          item && (
            <View key={`${item.label}-${i}`} style={styles.row}>
              <Link
                type="noColor"
                mod={item.isBold ? "p1" : "p2Alt"}
                bold={Boolean(item.isBold)}
                custom={[styles.link, item.isBold ? styles.bold : styles.regular]}
                accessibilityLabel={item.label}
                onPress={() => open(item)}
              >
                {item.label}
              </Link>
              {item.isNewestTRLK && (
                <PressableLink
                  accessibilityLabel="orTRLK"
                  hitSlop={12}
                  style={[tagStyles.badge, bageStyles.trlk]}
                  onPress={() => open(item)}
                >
                  <Label3 custom={styles.badgeText}>New Episode</Label3>
                </PressableLink>
              )}
            </View>
          ),
      )}
    </View>
  );
};

/** Rows stand 24 apart; the links take most of that gap into their own touch area. */
const reach = 11;

/**
 * Between two rows lie 11 of padding, a gap of 24 - 22 = 2 and 11 of padding again, which makes
 * 24. Beside a border, 13 of the list's padding and 11 of the link's add up to the same 24.
 */
const styles = StyleSheet.create({
  list: { gap: 24 - 2 * reach },
  top: { borderTopWidth: 1, borderColor: ColorPalette.gray2, paddingTop: 24 - reach },
  bottom: { borderBottomWidth: 1, borderColor: ColorPalette.gray2, paddingBottom: 24 - reach },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  link: { flexGrow: 1, color: ColorPalette.black, paddingVertical: reach },
  bold: { fontFamily: "FoldGrotesquePro-Medium" },
  regular: { fontFamily: "FoldGrotesquePro-Regular" },
  badgeText: { color: ColorPalette.white },
});
