/*
 * Lists links in titled sections and follows the one pressed, either to a screen of the app or to
 * a page of the member website. The isExternal flag of an item decides which, and also which kind
 * of routeName the type allows. A press first closes whatever holds the menu, then starts the
 * navigation and then logs.
 */
import { SectionList, StyleSheet, TouchableOpacity, View } from "react-native";
import type { ParamsOf } from "@/navigation/routeParams";
import type { RouteName } from "@/navigation/routes";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useBrowserLink } from "@/services/account/memberWebsite";
import { logEvent } from "@/services/analytics/analyticsService";
import { ArrowForward } from "@/ui/elements/icons/ArrowForward";
import { H4, Label3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * isExternal may be left out for screens of the app; the literal true is what marks a website page
 * and lets TypeScript narrow routeName in follow.
 */
export type MenuNavItem = { label: string } & (
  | { isExternal?: false; routeName: RouteName; params?: ParamsOf<RouteName> }
  /** `routeName` is a page of the member website. */
  | { isExternal: true; routeName: string }
);

export type MenuNavSection = { title?: string; data: MenuNavItem[] };

type MenuNavProps = {
  data: MenuNavSection[];
  header?: string;
  closeAction?: () => void;
  logClickData?: { eventName: string };
};

/** A list of links under the titles of their sections. */
export const MenuNav = ({ data, header, closeAction, logClickData }: MenuNavProps) => {
  const { navigate } = useAppNavigation();
  const openWebsite = useBrowserLink();

  const follow = (item: MenuNavItem) => {
    closeAction?.();
    // The result is not awaited, so the event below is logged without waiting for the page to
    // open.
    if (item.isExternal) void openWebsite(item.routeName);
    else navigate(item.routeName, item.params);
    if (logClickData) logEvent(logClickData.eventName);
  };

  // The key joins route and label because two items may lead to the same route; within a section,
  // two items alike in both would clash. Sticky headers are asked for explicitly, since
  // SectionList turns them on by default on iOS alone.
  return (
    <SectionList
      sections={data}
      keyExtractor={({ label, routeName }) => `${routeName}-${label}`}
      stickySectionHeadersEnabled
      ListHeaderComponent={
        header ? (
          <H4 accessibilityRole="header" bottom={16}>
            {header}
          </H4>
        ) : null
      }
      renderSectionHeader={({ section: { title } }) =>
        title ? (
          <View style={styles.title}>
            <Label3 accessibilityRole="header">{title}</Label3>
          </View>
        ) : null
      }
      renderItem={({ item }) => (
        <TouchableOpacity
          activeOpacity={0.98}
          accessibilityRole="button"
          accessibilityLabel={item.label}
          onPress={() => follow(item)}
          style={styles.row}
        >
          <H4 custom={styles.label}>{item.label}</H4>
          <ArrowForward />
        </TouchableOpacity>
      )}
    />
  );
};

/**
 * The title needs its own background, or the rows would show through while they scroll beneath the
 * sticky header. The label may shrink so that a long one wraps before the arrow.
 */
const styles = StyleSheet.create({
  title: { paddingVertical: 8, backgroundColor: ColorPalette.white },
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 16,
    paddingVertical: 16,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.gray2,
  },
  label: { flexShrink: 1 },
});
