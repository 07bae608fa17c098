/*
 * Wraps a badge's drawing in something pressable and logs each press before acting on it. The
 * badge's name from the stats goes into both the logged event and the navigation to the badge's
 * page.
 */
import type { ReactNode } from "react";
import { type StyleProp, TouchableOpacity, type ViewStyle } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { logEvent } from "@/services/analytics/analyticsService";
import type { ReadingChallengeStats } from "@/types";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { badgeLabel } from "./badgeLabel";

interface Props {
  stats: ReadingChallengeStats;
  event: string;
  /** The page of the badge. */
  page: "badgeDetails" | "badgeDetails2025";
  /**
   * Replaces the navigation entirely, so `page` has no effect when this is given.
   */
  pressAction?: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The pressable frame of a badge: a link to its page or, with `pressAction`, an image to screen readers. */
export const BadgeFrame = ({ stats, event, page, pressAction, style, children }: Props) => {
  const { navigate } = useAppNavigation();
  // Stats without design data give an empty name, which is then logged and passed on as it is.
  const { challengeName = "" } = stats.designMetaData ?? {};
  const goToBadgePage = () => navigate(page, { badgeName: challengeName });
  const handleBadgePress = () => {
    logEvent(event, { badge: challengeName });
    if (pressAction) pressAction();
    else goToBadgePage();
  };
  const touch = {
    accessibilityLabel: badgeLabel(stats),
    activeOpacity: 0.98,
    onPress: handleBadgePress,
    style,
  };
  // Both variants share `touch`, so they look and respond alike and differ only in how they are
  // announced and focused.
  if (!pressAction) return <PressableLink {...touch}>{children}</PressableLink>;
  return (
    <TouchableOpacity {...touch} accessibilityRole="image" focusable={false}>
      {children}
    </TouchableOpacity>
  );
};
