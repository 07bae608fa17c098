/*
 * Draws the app's bottom tab bar from the navigator's routes. `useTabItems` maps route names to
 * labels, icons and conditions; `TabBar` joins that map with the route list, drops routes without
 * a visible item, and sends a press back to the navigator. The bar also hosts two highlight
 * bubbles, one of which it hides when the reading-list tab is pressed.
 */
import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { type ReactElement, useState } from "react";
import { View } from "react-native";
import { AppTabBar } from "@/navigation/AppTabBar";
import { BookshelfHighlightModal } from "@/navigation/BookshelfHighlightModal";
import { TabBarListItem } from "@/navigation/TabBarListItem";
import { WishlistHighlightTabModal } from "@/navigation/WishlistHighlightTabModal";
import { useAccount } from "@/providers/AccountProvider";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { useAudiobooksFeature } from "@/providers/AudiobooksProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppSelector } from "@/store";
import { AddonsIcon } from "@/ui/elements/icons/AddonsIcon";
import { ChallengeIcon } from "@/ui/elements/icons/ChallengeIcon";
import { ListenIcon } from "@/ui/elements/icons/ListenIcon";
import { RDVNIcon } from "@/ui/elements/icons/RDVNIcon";
import { RDVNIconNew } from "@/ui/elements/icons/RDVNIconNew";
import { TBRIcon } from "@/ui/elements/icons/TBRIcon";
import { DoubleTapShield } from "@/ui/elements/shared/DoubleTapShield";

interface TabItem {
  label: string;
  icon: ReactElement<object>;
  /**
   * The two flags have opposite defaults in `TabBar`: an item without `isShown` is drawn, but one
   * without `isEnabled` is disabled.
   */
  isShown?: boolean;
  isEnabled?: boolean;
}

/** Ten tab routes, of which six have an item and at most five are drawn. */
const useTabItems = (): Record<string, TabItem | undefined> => {
  const { canJoin } = useAccount();
  const { isOnline, isMaintenanceOn } = useAppStatus();
  const { shouldShowAudioBooks, showOfflineAudiobooks } = useAudiobooksFeature();
  // The label of the current cycle names a tab, and "Current" stands in until the store holds one.
  const month = useAppSelector((state) => state.store?.currentCycle?.label) ?? "Current";
  const isEnabled = isOnline && !isMaintenanceOn;
  // One drawn tab carries the month: `DaRireStack` when `canJoin` is false, otherwise
  // `BestNewBooksStack`, as the first then becomes "Community". `listen` does not use the shared
  // `isEnabled`: it stays usable offline when offline audiobooks are on, and maintenance does not
  // disable it.
  return {
    DaRireStack: canJoin
      ? { label: "Community", icon: <RDVNIconNew />, isEnabled }
      : { label: month, icon: <RDVNIcon />, isEnabled },
    BestNewBooksStack: { label: month, icon: <RDVNIcon />, isShown: canJoin, isEnabled },
    AddonsStack: { label: "All books", icon: <AddonsIcon />, isEnabled },
    TBRStack: { label: "To be read", icon: <TBRIcon isOutline />, isEnabled },
    BookshelfStack: { label: "Challenge", icon: <ChallengeIcon />, isEnabled },
    listen: {
      label: "Listen",
      icon: <ListenIcon />,
      isShown: shouldShowAudioBooks && !canJoin,
      isEnabled: showOfflineAudiobooks || isOnline,
    },
  };
};

export const TabBar = ({ state, navigation }: Pick<BottomTabBarProps, "state" | "navigation">) => {
  const isHidden = useAppSelector(({ ui }) => ui.hideNavigationTabBar);
  const [quickHide, setQuickHide] = useState(false);
  const items = useTabItems();
  // This return must stay below the hooks, since React needs the same hooks in each render. The
  // component stays mounted while it draws nothing, so `quickHide` keeps its value.
  if (isHidden) return null;

  const open = (name: string) => {
    void logEvent(`clicked_tab_navigator_${name}`);
    // With `merge` the tab keeps its parameters, so its stack stays on the screen that it showed last.
    navigation.navigate(name, undefined, { merge: true });
    // Nothing sets this back to false, so the bubble stays hidden for as long as this bar is
    // mounted, even though the message has not been marked as seen.
    if (name === "TBRStack") setQuickHide(true);
  };

  // `index` is the position among all routes, not among the drawn tabs, because `state.index`
  // counts all routes too. If the second of three routes has no item, the third is drawn second
  // but keeps index 2, and so is still recognised as selected.
  const tabs = state.routes.flatMap(({ key, name }, index) => {
    const item = items[name];
    return item && (item.isShown ?? true) ? [{ ...item, key, name, index }] : [];
  });
  // Counted among the drawn tabs, so that the bubble gets its place as a fraction of the bar: as
  // the fourth of five tabs, `shelf` is 3 and the position 3 / 4 = 0.75.
  const shelf = tabs.findIndex(({ name }) => name === "BookshelfStack");
  return (
    <View>
      <AppTabBar>
        <WishlistHighlightTabModal quickHide={quickHide} />
        <BookshelfHighlightModal tabPosition={shelf / (tabs.length - 1)} />
        {tabs.map(({ key, name, index, label, icon, isEnabled = false }) => (
          <TabBarListItem
            key={key}
            label={label}
            isSelected={isEnabled && state.index === index}
            isDisabled={!isEnabled}
            onPress={() => open(name)}
          >
            {icon}
          </TabBarListItem>
        ))}
      </AppTabBar>
      {/* The tab bar may appear where a button was just pressed. A double tap would open a tab. */}
      <DoubleTapShield />
    </View>
  );
};
