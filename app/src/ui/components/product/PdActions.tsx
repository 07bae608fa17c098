import type { StyleProp, ViewStyle } from "react-native";
import type { Pdp } from "@/types";

type PdActionsProps = {
  pdp?: Pdp | null;
  origin?: string;
  forDaRire?: boolean;
  isPdp?: boolean;
  accessibilityLabel?: string;
  top?: number;
  custom?: StyleProp<ViewStyle>;
  style?: "primary" | "secondary";
  size?: "mini" | "small";
  type?: string;
  isFullWidth?: boolean;
};

/** The one right action for a product. Draws nothing until the decision stands. */
export const PdActions = (_props: PdActionsProps) => null;
