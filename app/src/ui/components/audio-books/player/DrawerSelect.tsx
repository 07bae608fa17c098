/*
 * Draws a list of options with the current one marked and a Close link under it. Choosing logs the
 * change and then passes the option and its index to the caller. The list keeps no selection of
 * its own, so the mark moves when the caller passes a new `selected`. Choosing doesn't call
 * `closeAction`; the link does.
 */
import type { ReactNode } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { toggled } from "@/platform/toggled";
import { logEvent } from "@/services/analytics/analyticsService";
import { truncate } from "@/services/truncate";
import type { Playlist } from "@/types";
import { Checkmark } from "@/ui/elements/icons/Checkmark";
import { Link } from "@/ui/elements/navigation/Link";
import { P1Alt, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import type { DrawerOption } from "./drawerOptions";

type DrawerEvent = "change_speed" | "change_chapter" | "change_sleep_timer";

interface DrawerSelectProps<Option extends DrawerOption> {
  options: Option[];
  selected?: Option["value"];
  action: (option: Option, index: number) => void;
  eventName: DrawerEvent;
  /** Replaces the check mark. */
  selectedIcon?: ReactNode;
  /**
   * Supplies the product ID for the log.
   */
  audiobookData: Playlist;
  closeAction: () => void;
}

/**
 * Builds the event's name and properties for the kind of list. A sleep option of 15 gives
 * `sleep_timer_start` with "15min"; one without a value gives `sleep_timer_cancel`, and the type
 * `reset` gives "off".
 */
const reportOf = (eventName: DrawerEvent, { option, value, type }: DrawerOption, selected: unknown) => {
  if (eventName === "change_speed") return { eventName, oldSpeed: `${selected}x`, newSpeed: option };
  if (eventName === "change_chapter") return { eventName, chapter: option };
  const sleepTimer = type === "reset" ? "off" : `${value}min`;
  return { eventName: value ? "sleep_timer_start" : "sleep_timer_cancel", sleepTimer };
};

/** A list to choose one from. */
export const DrawerSelect = <Option extends DrawerOption>({
  options,
  selected,
  action,
  eventName,
  selectedIcon = <Checkmark size={24} color="primary5" />,
  audiobookData,
  closeAction,
}: DrawerSelectProps<Option>) => {
  const choose = (option: Option, index: number) => {
    // The name is taken from the report because the sleep list sends one of two names instead of
    // its own `eventName`.
    const { eventName: name, ...properties } = reportOf(eventName, option, selected);
    void logEvent(name, { ...properties, eventType: "click", productId: audiobookData.id });
    action(option, index);
  };
  return (
    <View style={styles.list}>
      {options.map((option, index) => {
        // There is nothing to reset without a selection. Returning null instead of filtering
        // leaves the indexes of the other options as the caller knows them.
        if (option.type === "reset" && !selected) return null;
        // Decides the font, the icon and the state that `toggled` gets.
        const isSelected = option.value === selected;
        return (
          <TouchableOpacity
            key={`${index}`}
            accessibilityRole="button"
            {...toggled(isSelected)}
            disabled={option.disabled}
            onPress={() => choose(option, index)}
            style={[
              styles.row,
              { paddingLeft: (option.indentLevel ?? 0) * 20 },
              option.disabled && styles.disabled,
            ]}
          >
            <P1Alt
              custom={{
                flexShrink: 1,
                fontFamily: isSelected ? "FoldGrotesquePro-Medium" : "FoldGrotesquePro-Regular",
                color: option.type === "reset" ? ColorPalette.error6 : ColorPalette.black,
              }}
            >
              {truncate(option.option, 34)}
            </P1Alt>
            <View style={styles.end}>
              {isSelected && selectedIcon}
              {option.optionDetail ? <P2Alt custom={styles.detail}>{option.optionDetail}</P2Alt> : null}
            </View>
          </TouchableOpacity>
        );
      })}
      <Link type="center" size={16} top={16} accessibilityRole="button" onPress={closeAction}>
        Close
      </Link>
    </View>
  );
};

const styles = StyleSheet.create({
  list: { width: "100%" },
  row: {
    minHeight: 48,
    paddingVertical: 8,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
  },
  disabled: { opacity: 0.3 },
  end: { flexDirection: "row", alignItems: "center", gap: 12 },
  detail: { color: ColorPalette.gray5 },
});
