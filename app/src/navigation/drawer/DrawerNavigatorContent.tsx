/*
 * Draws the content of the side menu and keeps it in step with the drawer's status. That status
 * drives three things: the status bar, moving focus into the menu, and a delayed hiding after
 * closing. The link groups need a connection and disappear offline, while the greeting, the legal
 * links and the version stay. The content remains mounted when the menu is closed and is only
 * taken out of the layout.
 */
import { type DrawerContentComponentProps, useDrawerStatus } from "@react-navigation/drawer";
import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { DrawerNavOtherLinkGroup } from "@/navigation/drawer/DrawerNavOtherLinkGroup";
import { DrawerNavPrimaryLinkGroupComponent } from "@/navigation/drawer/DrawerNavPrimaryLinkGroupComponent";
import { DrawerNavSecondaryLinkGroup } from "@/navigation/drawer/DrawerNavSecondaryLinkGroup";
import { focus } from "@/platform/focus";
import { useAccount } from "@/providers/AccountProvider";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { settings } from "@/settings";
import { useAppSelector } from "@/store";
import { selectAppFeatures, selectHasTiers } from "@/store/slices/ui";
import { BrowserLink } from "@/ui/elements/navigation/BrowserLink";
import { PageStatusBar } from "@/ui/elements/navigation/PageStatusBar";
import { CloseButton } from "@/ui/elements/shared/CloseButton";
import { EmojiAvatar } from "@/ui/elements/shared/EmojiAvatar";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H4Alt, P2Alt } from "@/ui/elements/text";
import { AppVersion } from "@/ui/screens/debug/AppVersion";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * In milliseconds. It must last at least as long as the drawer's slide, or the menu would turn
 * blank while still partly in view.
 */
const closingTime = 400;

/** A closed menu lies beside the screen; once it has slid out, nothing in it may be read out or take focus. */
const useIsShown = (isOpen: boolean) => {
  // Starts as false, so a menu that has not been opened yet is hidden from the first render.
  const [lingers, setLingers] = useState(false);
  useEffect(() => {
    if (isOpen) {
      // Set on opening, not on closing, so the value is already true in the first render after the
      // close and the content does not flicker away.
      setLingers(true);
      return;
    }
    const timer = setTimeout(() => setLingers(false), closingTime);
    // Reopening cancels the pending hide. If the menu closes at 0 ms and reopens at 250 ms, the
    // timer for 400 ms is cleared. Otherwise it would reset `lingers` under an open menu, and the
    // next close would hide the content at once.
    return () => clearTimeout(timer);
  }, [isOpen]);
  // `isOpen` is needed besides `lingers`, because the effect that sets `lingers` runs only after
  // the first open render.
  return isOpen || lingers;
};

/** The menu: greeting, links while online, legal pages and the version. */
export const DrawerNavigatorContent = ({ navigation }: Pick<DrawerContentComponentProps, "navigation">) => {
  const { account } = useAccount();
  const { isOnline } = useAppStatus();
  const appFeatures = useAppSelector(selectAppFeatures);
  const insets = useSafeAreaInsets();
  const isOpen = useDrawerStatus() === "open";
  const isShown = useIsShown(isOpen);
  const closeRow = useRef<View>(null);

  useEffect(() => {
    // The row can take focus here because `isShown` is true in the same render as `isOpen`, so the
    // menu is already laid out when the effect runs. The result of `focus.into` is returned as the
    // effect's cleanup; a function would be called when the menu closes or unmounts.
    if (isOpen) return focus.into(closeRow);
  }, [isOpen]);

  // Until there is an account these are undefined: the greeting falls back to "Hey, you." and the
  // line with the credits is left out.
  const { firstName, lastName, credits } = account ?? {};
  const isTierOn = useAppSelector(selectHasTiers);

  // A balance of 0 or a missing one shows no line; 1 gives "1 credit" and 3 gives "3 credits". The
  // badge needs an explicit `true` for `qualified`, so absent loyalty data shows none.
  return (
    <ErrorBoundary>
      {isOpen && <PageStatusBar />}
      <ScrollView
        style={[styles.menu, !isShown && styles.hidden]}
        contentContainerStyle={{ paddingTop: insets.top, paddingBottom: insets.bottom }}
      >
        <View ref={closeRow} style={styles.close}>
          <CloseButton size={24} color={ColorPalette.black} onPress={() => navigation.closeDrawer()} />
        </View>
        <EmojiAvatar
          avatarImage={account?.pictureUrl}
          width="80"
          height="80"
          top={0}
          custom={styles.avatar}
        />
        <H4Alt center top={12} left={20} right={20}>
          {firstName ? `${firstName} ${lastName ?? ""}` : "Hey, you."}
        </H4Alt>
        {account?.loyaltyStats?.qualified === true && !isTierOn && <NavLoyaltyIcon />}
        {typeof credits === "number" && credits !== 0 && (
          <P2Alt center custom={styles.credits}>
            {`${credits} credit${credits === 1 ? "" : "s"}`}
          </P2Alt>
        )}
        {isOnline && (
          <>
            <DrawerNavPrimaryLinkGroupComponent />
            <DrawerNavSecondaryLinkGroup appFeatures={appFeatures} />
            <DrawerNavOtherLinkGroup />
          </>
        )}
        <View style={styles.foot}>
          <View style={styles.legal}>
            <LegalLink page="terms-of-membership">Terms</LegalLink>
            <P2Alt custom={styles.and}>{" & "}</P2Alt>
            <LegalLink page="privacy-policy">Privacy</LegalLink>
          </View>
          <AppVersion />
        </View>
      </ScrollView>
    </ErrorBoundary>
  );
};

/** The loyalty badge of members who do not see the tiers yet. */
const NavLoyaltyIcon = () => (
  <SVGImage
    uri={`${settings.staticAssetHost}svgs/bff_badge_blue.svg`}
    width="30"
    height="30"
    style={styles.badge}
  />
);

/**
 * `page` is the bare last part of the address, without a leading slash, because it is joined
 * directly to `websiteHost`.
 */
const LegalLink = ({ page, children }: { page: string; children: string }) => (
  <BrowserLink type="standalone" size={12} custom={styles.link} path={`${settings.websiteHost}${page}`}>
    {children}
  </BrowserLink>
);

/**
 * `hidden` comes after `menu` in the style list. `display: "none"` rather than an opacity of 0
 * takes the links out of the layout, so they cannot be focused or read out. The "&" has font size
 * 12 to match the two links beside it, whose vertical padding of 14 adds 28 to the height that can
 * be pressed.
 */
const styles = StyleSheet.create({
  menu: { flex: 1, backgroundColor: ColorPalette.white },
  hidden: { display: "none" },
  close: { flexDirection: "row", justifyContent: "flex-end", padding: 12 },
  avatar: { marginTop: 0, marginBottom: 0 },
  badge: { alignSelf: "center", marginLeft: 8, marginTop: 4 },
  credits: { color: ColorPalette.gray5 },
  foot: {
    marginTop: 24,
    marginBottom: 40,
    paddingHorizontal: 20,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  legal: { flexDirection: "row", alignItems: "center" },
  link: { color: ColorPalette.black, paddingVertical: 14 },
  and: { fontSize: 12 },
});
