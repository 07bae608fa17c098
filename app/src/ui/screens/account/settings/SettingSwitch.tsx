/*
 * Draws a labelled switch for one setting and logs each change. It keeps no state: a flip calls
 * `update`, and the switch moves for good once the parent passes the new `isOn`.
 */
import { StyleSheet, Switch, View } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type SettingSwitchProps = {
  label: string;
  eventName: string;
  isOn: boolean;
  update: (isOn: boolean) => void;
};

/** In a browser, `Switch` uses this in place of `thumbColor` while it is on. */
const inBrowser = { activeThumbColor: ColorPalette.white };

/**
 * The words that the analytics event uses for a state.
 */
const nameOf = (isOn: boolean) => (isOn ? "on" : "off");

export const SettingSwitch = ({ label, eventName, isOn, update }: SettingSwitchProps) => {
  // Ignores the value that `Switch` passes and inverts `isOn` instead. From off to on, it logs
  // "on" as current and "off" as previous, then calls `update(true)`. The logging isn't awaited,
  // so it can't hold up the change.
  const flip = () => {
    void logEvent(eventName, { currentStatus: nameOf(!isOn), previousStatus: nameOf(isOn) });
    update(!isOn);
  };
  return (
    <View style={look.row}>
      <P1Alt custom={look.label}>{label}</P1Alt>
      <Switch
        accessibilityLabel={label}
        value={isOn}
        onValueChange={flip}
        trackColor={{ true: ColorPalette.primary5, false: ColorPalette.gray3 }}
        thumbColor={ColorPalette.white}
        {...inBrowser}
      />
    </View>
  );
};

const look = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    minHeight: 44,
  },
  label: { flexShrink: 1 },
});
