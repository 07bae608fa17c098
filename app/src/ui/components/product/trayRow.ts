import type { ViewStyle } from "react-native";
import { jacketWidths } from "@/ui/elements/product/jacketSizes";

const sideRoom = 20;
const fullRow = 5;

interface TrayRow {
  scrolls: boolean;
  content: ViewStyle;
  /** The space after an entry. */
  marginAfter: (position: number) => number;
}

/** Up to five small jackets stand still; more of them scroll, five to a screen. */
export const trayRow = (count: number, windowWidth: number, gap = 0): TrayRow => {
  if (count > fullRow) {
    const margin = Math.min(10, (windowWidth - 2 * sideRoom - 18) / fullRow - jacketWidths.mini - 4);
    return {
      scrolls: true,
      content: { paddingLeft: sideRoom, paddingRight: sideRoom, gap },
      marginAfter: (position) => (position < count - 1 ? margin : 0),
    };
  }
  if (count === fullRow) {
    return {
      scrolls: false,
      content: { flexGrow: 1, justifyContent: "space-between", paddingHorizontal: sideRoom },
      marginAfter: () => 0,
    };
  }
  return { scrolls: false, content: { paddingLeft: sideRoom, gap }, marginAfter: () => 18 };
};
