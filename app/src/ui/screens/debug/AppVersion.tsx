/*
 * Draws the app's version as a label that counts its presses and toggles the debug menu. A touch
 * and the accessibility action share one counter.
 */
import { useContext, useRef } from "react";
import { TouchableOpacity } from "react-native";
import { AppVersionContext } from "@/providers/AppVersionContext";
import { useDebugMenu } from "@/providers/DebugMenuProvider";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** The version label; every sixth tap opens or closes the testers' menu. */
export const AppVersion = () => {
  const { toggleDebugMenu } = useDebugMenu();
  const version = useContext(AppVersionContext);
  // A ref keeps the count between renders without causing one.
  const taps = useRef(0);

  const countTap = () => {
    taps.current += 1;
    // Taps 1 to 5 end here. The sixth sets the count back to 0, so the next round needs six again;
    // no time limit applies.
    if (taps.current <= 5) return;
    taps.current = 0;
    toggleDebugMenu();
  };

  return (
    <TouchableOpacity
      activeOpacity={0.98}
      hitSlop={14}
      accessibilityLabel="Version"
      accessibilityActions={[{ name: "version-link-for-debug" }]}
      onAccessibilityAction={countTap}
      onPress={countTap}
    >
      <P3 custom={{ color: ColorPalette.gray5 }}>{`V ${version}`}</P3>
    </TouchableOpacity>
  );
};
